/** One coarse fix. Nothing comes when it is refused, and it fails when it takes longer than five seconds. */
export type CurrentPosition = () => Promise<{ latitude: number; longitude: number } | undefined>
export const TIME_OUT = 5000
