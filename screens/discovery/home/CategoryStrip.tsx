import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CategoryTile } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { CardRow } from '@/ui/CardRow'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

const SMALL = 70
const LARGE = 150
const GAP = 10

type Props = { groups: readonly CategoryTile[][]; onPress: (category: CategoryTile) => void }

/** Categories by threes: two small tiles beside a large one. */
export const CategoryStrip = memo(function CategoryStrip({ groups, onPress }: Props) {
  const tile = (category: CategoryTile | undefined, large = false) =>
    category && (
      <KVTouchable
        accessibilityLabel={category.name}
        // The name can be read also without its picture.
        style={[styles.tile, large && styles.large, { backgroundColor: category.background_color }]}
        onPress={() => onPress(category)}
      >
        <KVImage source={serverPicture(category.path)} bgLoading={category.background_color} style={styles.picture} />
        <KVText
          size={large ? 'medium' : 'xx-small'}
          style={[styles.name, { color: category.background_color ? COLORS.WHITE : COLORS.ORANGE }]}
        >
          {category.name}
        </KVText>
      </KVTouchable>
    )
  return (
    <View style={styles.strip}>
      <CardRow
        items={groups}
        width={SMALL + GAP + LARGE}
        gap={GAP}
        edge={GAP}
        card={([first, second, third]) => (
          <View style={styles.group}>
            <View style={styles.small}>
              {tile(first)}
              {tile(second)}
            </View>
            {tile(third, true)}
          </View>
        )}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  strip: { marginBottom: 8, paddingVertical: GAP, backgroundColor: COLORS.WHITE },
  group: { flexDirection: 'row', gap: GAP },
  small: { width: SMALL, gap: GAP },
  tile: { width: SMALL, height: SMALL, borderRadius: 8, overflow: 'hidden' },
  large: { width: LARGE, height: LARGE },
  picture: { width: '100%', height: '100%' },
  name: { position: 'absolute', bottom: 4, left: 2, right: 2, textAlign: 'center' },
})
