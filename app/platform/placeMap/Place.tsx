import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { device } from '../device'
import { Icon } from '../icon'
import { links } from '../links'
import { Touchable } from '../Touchable'
import type { PlaceMapProps } from './types'

const MAPS = device.isIos ? 'https://maps.apple.com/maps' : 'https://maps.google.com/maps'

/** The address lies beneath the map, which covers it as soon as it is there. */
export function Place({ latitude, longitude, address, children }: PlaceMapProps & { children: ReactNode }) {
  const isKnown = latitude !== 0 || longitude !== 0
  const destination = isKnown ? `${latitude},${longitude}` : encodeURIComponent(address)
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={address}
      style={styles.place}
      disabled={!destination}
      onPress={() => links.open(`${MAPS}?daddr=${destination}`).catch(console.log)}
    >
      {!!destination && <Icon name="place" size={30} color={COLORS.ORANGE} />}
      <Text allowFontScaling={false} numberOfLines={4} style={styles.address}>
        {address}
      </Text>
      {isKnown && children}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY,
  },
  address: { fontSize: 12, textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
})
