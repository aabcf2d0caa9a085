import type { ReactElement, Ref } from 'react'
import { FlatList, StyleSheet, type FlatListProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { RANDOM_KEY } from '@/app/constants/layout'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { testIdProps } from '@/ui/testIdProps'
import { useRefreshControl } from './useRefreshControl'

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'refreshControl' | 'onRefresh' | 'refreshing'> & {
  ref?: Ref<FlatList<Item>>
  /** Nothing, or the empty text of a slice, while the answer is still to come. */
  data: readonly Item[] | '' | null | undefined
  row: (item: Item, index: number) => ReactElement | null
  /** Asks for the data again; without it the list can't be pulled. */
  reload?: () => void
  /** How long the spinner turns before `reload`. */
  delay?: number
  emptyMessage?: string
  testID?: string
}

/** A list that reloads when it is pulled down, also while it is empty. */
export function RefreshingList<Item>({ data, row, reload, delay, emptyMessage, testID, ...rest }: Props<Item>) {
  const refreshControl = useRefreshControl(reload, delay)
  return (
    <FlatList
      keyExtractor={(_, index) => index + RANDOM_KEY}
      ListEmptyComponent={data ? <KVEmptyView message={emptyMessage} /> : null}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={8}
      windowSize={9}
      {...rest}
      {...(testID && testIdProps(testID))}
      data={data || []}
      renderItem={({ item, index }) => row(item, index)}
      refreshControl={refreshControl}
      style={[styles.list, rest.style]}
      contentContainerStyle={[styles.content, rest.contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { flexGrow: 1 },
})
