import type { ReactElement, Ref } from 'react'
import { FlatList, StyleSheet, type FlatListProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { RANDOM_KEY } from '@/app/constants/layout'
import { Outdated } from '@/app/platform/Touchable'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVLoading } from '@/ui/KVLoading'
import { testIdProps } from '@/ui/testIdProps'
import { OldNote } from './OldNote'
import type { From } from './useAnswer'
import { useOutdated } from './useOutdated'
import { useRefreshControl } from './useRefreshControl'

type Rows<Item> = readonly Item[] | undefined
/** The rows are the answer, or made of it; they are undefined until it has come. */
type Source<Item> = { from: From<readonly Item[]>; data?: undefined } | { from?: From<unknown>; data: Rows<Item> }

export type ListProps<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'refreshControl' | 'onRefresh' | 'refreshing'
> & {
  ref?: Ref<FlatList<Item>>
  row: (item: Item, index: number) => ReactElement | null
  /** Asks for the data again; without it the list can't be pulled. */
  reload?: () => void
  emptyMessage?: string
  /** The colour behind the rows. An empty list is white. */
  ground?: string
  testID?: string
}

/** A list that reloads when it is pulled down, also while it is empty. */
export function RefreshingList<Item>({
  from,
  data: rows,
  row,
  reload,
  emptyMessage,
  ground = COLORS.WHITE,
  testID,
  ...rest
}: ListProps<Item> & Source<Item>) {
  const data = rows ?? (from?.answer as Rows<Item>)
  const refreshControl = useRefreshControl(reload ?? from?.reload)
  const message = data ? emptyMessage : from?.cause
  return (
    <Outdated value={useOutdated(from)}>
      <OldNote from={from} />
      <FlatList
        keyExtractor={(_, index) => index + RANDOM_KEY}
        ListEmptyComponent={data || message ? <KVEmptyView message={message} /> : null}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={8}
        windowSize={9}
        {...rest}
        {...testIdProps(testID)}
        data={data}
        renderItem={({ item, index }) => row(item, index)}
        refreshControl={refreshControl}
        style={[styles.list, !!data?.length && { backgroundColor: ground }, rest.style]}
        contentContainerStyle={[styles.content, rest.contentContainerStyle]}
      />
      {from && <KVLoading loading={from.loading && !data?.length} />}
    </Outdated>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { flexGrow: 1 },
})
