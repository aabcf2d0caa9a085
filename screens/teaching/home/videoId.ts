const address =
  /^(?:https?:)?\/\/(?:[\w-]+\.)*(?:youtube(?:-nocookie)?\.com|youtu\.be)(?=\/).*[=/]([\w-]{11})(?:[?=&]|$)/i

/** The id of the video that a link leads to; an empty text for any other link. */
export const videoId = (link: string | undefined) => address.exec(link ?? '')?.[1] ?? ''
