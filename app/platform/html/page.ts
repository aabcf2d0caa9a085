import { generateHtmlContent } from '@/app/constants/html'

/** The text lies in an element of its own, whose height is that of the text. */
export const pageOf = (html: string) => generateHtmlContent(`<main style="display: flow-root">${html}</main>`, 'black')
