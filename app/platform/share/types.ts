export type Shared = { title: string; message: string; url: string }
/** `copied`: there is no share sheet here, the link lies in the clipboard. */
export type ShareSheet = (content: Shared) => Promise<'shared' | 'copied' | 'dismissed'>
