import { Image, View, type ImageSourcePropType } from 'react-native'
import { useRole } from '@/state/roles'
import { Icon, type IconName } from '@/ui/Icon'

/** A picture, or an icon, which takes the role's colour. */
export type MenuIconSource = ImageSourcePropType | IconName

export function MenuIcon({ icon, size }: { icon: MenuIconSource; size: number }) {
  const { accent } = useRole()
  return typeof icon === 'string' ? (
    <View style={{ padding: size * 0.05 }}>
      <Icon name={icon} size={size * 0.9} color={accent} />
    </View>
  ) : (
    <Image source={icon} resizeMode="contain" style={{ width: size, height: size }} />
  )
}
