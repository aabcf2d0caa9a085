/** How the phone around the app behaves, and what the app has asked of it. A test may change the first. */
export const phone = {
  camera: true,
  /** The day and time that its user picks. */
  moment: new Date(2001, 1, 5, 10, 30),
  card: 'closed' as 'closed' | 'entered',
  /** What was opened outside the app. */
  opened: [] as string[],
  /** Pictures among the phone's own. */
  album: [] as string[],
}
