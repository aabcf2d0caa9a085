/** A video of YouTube, which plays over and over once it is started. It fills its room; without an id that stays black. */
export type VideoProps = { id: string }
