/** What the operations do with lists. */

/** Rows that a screen lets the user choose or unfold. */
export const unselected = <Row>(rows: Row[] | undefined) => (rows ?? []).map(row => ({ ...row, isSelect: false }))

/** Category tiles stand in rows of three. */
export const inThrees = <Tile>(tiles: readonly Tile[]) =>
  Array.from({ length: Math.ceil(tiles.length / 3) }, (_, row) => tiles.slice(row * 3, row * 3 + 3))

type Columns<V, L, Mark> = { value: V; label: L; mark?: Mark }

/**
 * Rows for a picker: `value` is what a form sends, `label` what it shows, `mark` starts unset. Nobody can choose a row that
 * lacks either.
 */
export function optionRows<Row extends object, V extends keyof Row, L extends keyof Row, Mark extends string = never>(
  rows: readonly Row[],
  { value, label, mark }: Columns<V, L, Mark>,
): (Omit<Row, 'value' | 'label'> & { value: Row[V]; label: Row[L] } & Record<Mark, boolean>)[] {
  const unset = (mark ? { [mark]: false } : {}) as Record<Mark, boolean>
  return rows
    .filter(row => row[value] !== undefined && row[label] !== undefined)
    .map(row => ({ ...row, ...unset, value: row[value], label: row[label] }))
}

/** The rows with the first fitting one changed; nothing when none fits. What the store holds stays as it is. */
export function patchHeld<Row>(
  rows: readonly Row[] | undefined,
  fits: (row: Row) => boolean,
  change: (row: Row) => Row,
) {
  const found = rows?.find(fits)
  return found && rows?.map(row => (row === found ? change(row) : row))
}
