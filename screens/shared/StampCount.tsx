import type { ComponentProps } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records'
import { IC_MY_STAMP_PROFILE_STUDENT } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'

type Props = Omit<ComponentProps<typeof KVText>, 'children'> & {
  stamps: Numeric
  pictureSize?: number
  /** Stands before the figure. */
  times?: string
}

/** What something costs or brings in stamps. */
export function StampCount({ stamps, pictureSize: size = 25, times = 'x', ...text }: Props) {
  const t = useStrings()
  return (
    <View style={styles.row}>
      <Image source={IC_MY_STAMP_PROFILE_STUDENT} resizeMode="contain" style={{ width: size, height: size }} />
      <KVText accessibilityLabel={`${t.stamp_qty}: ${stamps}`} {...text}>
        {times} {stamps}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 5 } })
