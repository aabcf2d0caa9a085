import FontAwesome5 from '@expo/vector-icons/FontAwesome5'
import { Image, type ImageSourcePropType } from 'react-native'
import { useRole } from '@/state/roles'

/** A picture, or the name of a glyph, which takes the role's colour. */
export type MenuIconSource = ImageSourcePropType | 'user' | 'key' | 'toggle-on' | 'sign-out-alt'

export function MenuIcon({ icon, size }: { icon: MenuIconSource; size: number }) {
  const { accent } = useRole()
  return typeof icon === 'string' ? (
    <FontAwesome5 solid name={icon} size={size * 0.75} color={accent} style={{ width: size, textAlign: 'center' }} />
  ) : (
    <Image source={icon} resizeMode="contain" style={{ width: size, height: size }} />
  )
}
