import { decodeHTML } from 'entities/lib/decode.js'

const lineEnds = /<br\s*\/?>|<\/(?:p|div|li|h\d)>/gi
const tags = /<[/!]?[a-z-][^<>]*>/gi

/** The words of a server's rich text, for places that show or edit plain ones. */
export const plainText = (html: string | null | undefined) =>
  decodeHTML((html ?? '').replace(lineEnds, '\n').replace(tags, '')).trim()
