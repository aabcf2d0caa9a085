/** Rows that the phone holds are shown while they are asked for anew; none of them are no answer yet. */
export const awaited = <Row>(rows: readonly Row[], loading: boolean) => (rows.length || !loading ? rows : undefined)
