import { memo } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { CategoryTile } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

type Props = { groups: readonly CategoryTile[][]; onPress: (category: CategoryTile) => void }

/** Categories by threes: two small tiles beside a large one. */
export const CategoryStrip = memo(function CategoryStrip({ groups, onPress }: Props) {
  const tile = (category: CategoryTile | undefined, large = false) =>
    category && (
      <KVTouchable
        accessibilityLabel={category.name}
        style={[styles.tile, large && styles.large]}
        onPress={() => onPress(category)}
      >
        <KVImage source={serverPicture(category.path)} style={styles.picture} />
        <KVText
          size={large ? 'medium' : 'xx-small'}
          style={[styles.name, { color: category.background_color ? COLORS.WHITE : COLORS.ORANGE }]}
        >
          {category.name}
        </KVText>
      </KVTouchable>
    )
  return (
    <FlatList
      horizontal
      data={groups}
      keyExtractor={(_, position) => String(position)}
      initialNumToRender={2}
      windowSize={2}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      renderItem={({ item: [first, second, third] }) => (
        <View style={styles.group}>
          <View style={styles.small}>
            {tile(first)}
            {tile(second)}
          </View>
          {tile(third, true)}
        </View>
      )}
    />
  )
})

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: 8, backgroundColor: COLORS.WHITE },
  content: { gap: 10, padding: 10 },
  group: { flexDirection: 'row', gap: 10 },
  small: { width: 70, gap: 10 },
  tile: { width: 70, height: 70, borderRadius: 8, overflow: 'hidden' },
  large: { width: 150, height: 150 },
  picture: { width: '100%', height: '100%' },
  name: { position: 'absolute', bottom: 4, left: 2, right: 2, textAlign: 'center' },
})
