import { Image, StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { FieldDivider, FieldTitle } from './FieldTitle'
import { InputRow, type InputRowProps } from './InputRow'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

export type KVInputFieldProps = InputRowProps & {
  isStudent?: boolean
  title?: string
  isRequired?: boolean
  hasLeftImage?: boolean
  flexViewTitle?: number
  /** Shows an icon button in place of the title. */
  childIsImage?: boolean
  iconLeft?: ImageSourcePropType
  styleIconLeft?: StyleProp<ImageStyle>
  searchPress?: () => void
  order?: string | number
  haveIconInside?: boolean
  /** The line between title and text, in place of the role's. */
  iconInside?: ImageSourcePropType
}

export function KVInputField({
  isStudent,
  title,
  isRequired,
  iconInside,
  haveIconInside = true,
  ...props
}: KVInputFieldProps) {
  const {
    hasLeftImage = true,
    flexViewTitle,
    childIsImage,
    iconLeft,
    styleIconLeft,
    searchPress,
    order,
    ...row
  } = props

  const t = useStrings()

  const left = childIsImage ? (
    <KVTouchable
      accessibilityLabel={t.search}
      {...testIdProps(`btnSearch${order ?? ''}`)}
      hitSlop={12}
      onPress={searchPress}
      style={styles.icon}
    >
      <Image source={iconLeft} resizeMode="contain" style={styleIconLeft} />
    </KVTouchable>
  ) : (
    <FieldTitle title={title} isStudent={isStudent} isRequired={isRequired} />
  )
  return (
    <InputRow
      accessibilityLabel={title || row.placeholder}
      {...row}
      indent={haveIconInside ? 0 : 5}
      focusColor={isStudent ? COLORS.ORANGE : COLORS.BLUE}
      before={
        <>
          {hasLeftImage && <View style={{ flex: flexViewTitle || 0.35 }}>{left}</View>}
          {haveIconInside && <FieldDivider isStudent={isStudent} image={iconInside} />}
        </>
      }
    />
  )
}

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } })
