/** One coarse fix; fails when it is refused or takes longer than five seconds. */
export type CurrentPosition = () => Promise<{ latitude: number; longitude: number }>
export const TIME_OUT = 5000
