/** Category tiles stand in rows of three. */
export const inThrees = <Tile>(tiles: readonly Tile[]) =>
  Array.from({ length: Math.ceil(tiles.length / 3) }, (_, row) => tiles.slice(row * 3, row * 3 + 3))
