/** A row of a record's picture list; `path` is relative to the server's address. */
export type Picture = { image_type_id: string; path: string; width?: number | string; height?: number | string }
type Pictures = readonly Picture[] | null | undefined | ''

const rowsOf = (pictures: Pictures): readonly Picture[] => (Array.isArray(pictures) ? pictures : [])
const ofType = (pictures: Pictures, type: string) => rowsOf(pictures).find(picture => picture.image_type_id === type)
const wholeNumber = (value: number | string | undefined, otherwise: number) => parseInt(String(value), 10) || otherwise

export const findAspectRatio = (pictures: Pictures, type: string) => ofType(pictures, type)?.path ?? ''
export const findHeightOfImage = (pictures: Pictures, type: string) => wholeNumber(ofType(pictures, type)?.height, 100)
export const findWidthOfImage = (pictures: Pictures, type: string) => wholeNumber(ofType(pictures, type)?.width, 200)
