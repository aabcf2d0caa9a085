import { createContext, use } from 'react'
import { Text, type TextProps, type TextStyle } from 'react-native'
import { normalize } from '@/app/constants/layout'

const size = (factor: number, fontWeight?: TextStyle['fontWeight']): TextStyle => ({
  fontSize: normalize(factor),
  ...(fontWeight && { fontWeight }),
})

const base = size(1.7)
const other = size(1.9)
const sizes = {
  'xx-small': size(1.3),
  'x-small': size(1.6),
  small: size(1.8, '400'),
  normal: size(2, '600'),
  medium: size(2.1, '600'),
  'medium-large': size(2.3, '600'),
  'medium-x-large': size(2.3),
  large: size(2.5, '700'),
  'x-large': size(2.8, '700'),
  'xx-large': size(3),
}
const isSize = (name: string): name is keyof typeof sizes => name in sizes

const InsideText = createContext(false)

/** `size` takes any name; one that the table doesn't hold draws slightly larger than the base size. */
type Props = TextProps & { size?: keyof typeof sizes | (string & {}) }

export function KVText({ size, style, numberOfLines, children, ...rest }: Props) {
  const nested = use(InsideText)
  return (
    <Text
      {...rest}
      allowFontScaling={false}
      minimumFontScale={0.01}
      ellipsizeMode="tail"
      // Only the outermost text cuts lines; a browser would break the line before and after a nested one.
      numberOfLines={nested ? undefined : numberOfLines || 2}
      style={[size ? (isSize(size) ? sizes[size] : other) : base, style]}
    >
      <InsideText value>{children}</InsideText>
    </Text>
  )
}
