import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { CardLink } from '@/ui/CardLink'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = Pick<ComponentProps<typeof CardLink>, 'buttons' | 'style' | 'onPress'> & {
  /** What fills the narrower left side. */
  picture: ReactNode
  title: string
  /** The card's place in its list. */
  index: number
  /** A mark in the upper right corner. */
  corner?: ReactNode
  /** Stands below the title. */
  children: ReactNode
}

/** One class in a list of a member's own. */
export const ClassCard = ({ picture, title, index, style, corner, children, ...card }: Props) => (
  <CardLink style={[styles.card, style]} {...card}>
    <View style={styles.picture}>{picture}</View>
    <View style={styles.facts}>
      <View style={styles.head}>
        <KVText size="medium" numberOfLines={3} style={styles.title} {...testIdProps(`txtTitle_${index}`)}>
          {title}
        </KVText>
        {corner && <View style={styles.corner}>{corner}</View>}
      </View>
      {children}
    </View>
  </CardLink>
)

/** As high as the texts beside it. */
export const ClassPicture = ({ images }: Pick<ComponentProps<typeof CoursePicture>, 'images'>) => (
  <CoursePicture images={images} resizeMode="cover" style={styles.filling} />
)

const PADDING = 10
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginBottom: 10, backgroundColor: COLORS.WHITE },
  picture: { width: '40%' },
  // A phone keeps a picture's shape, and would let one that grows in height grow over the texts, too.
  filling: { width: '100%', maxWidth: '100%', flexGrow: 1, backgroundColor: COLORS.GREY },
  facts: { flex: 1, gap: 6, padding: PADDING },
  head: { flexDirection: 'row' },
  title: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  corner: { marginTop: -PADDING, marginRight: -PADDING },
})
