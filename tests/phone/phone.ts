/** How the phone around the app behaves, and what the app has asked of it. A test may change the first. */
export const phone = {
  camera: true,
  location: true,
  /** Whether another app opens an address. */
  opens: true,
  card: 'entered' as 'entered' | 'closed',
  /** What was opened outside the app. */
  opened: [] as string[],
  /** Pictures among the phone's own. */
  album: [] as string[],
}
