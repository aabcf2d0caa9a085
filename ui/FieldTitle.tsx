import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { LINE_BLUE, LINE_ORANGE } from '@/app/constants/images'
import { KVText } from './KVText'

type Props = {
  title?: string
  isStudent?: boolean
  isRequired?: boolean
  /** Drawn after the title, such as a question icon. */
  children?: ReactNode
}

/** The title of a form row, in the role's colour. */
export const FieldTitle = ({ title, isStudent, isRequired, children }: Props) => (
  <View style={styles.title}>
    <KVText numberOfLines={4} style={[styles.text, { color: isStudent ? COLORS.ORANGE : COLORS.BLUE }]}>
      {title}
      {isRequired && <KVText style={styles.required}> (*) </KVText>}
    </KVText>
    {children}
  </View>
)

/** The thin line between a row's title and its control. */
export const FieldDivider = ({ isStudent, image }: { isStudent?: boolean; image?: ImageSourcePropType }) => (
  <View style={styles.divider}>
    <View style={styles.line}>
      <Image source={image || (isStudent ? LINE_ORANGE : LINE_BLUE)} resizeMode="stretch" style={styles.picture} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10, paddingVertical: 3 },
  text: { flexShrink: 1, fontWeight: 'bold' },
  required: { color: 'red' },
  divider: { flex: 0.05, alignSelf: 'stretch', alignItems: 'center' },
  // Out of the flow, so that the picture's own height doesn't stretch the row.
  line: { position: 'absolute', top: 5, bottom: 5, width: 2 },
  picture: { width: '100%', height: '100%' },
})
