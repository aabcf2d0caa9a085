/**
 * Hears Android's own back button until the answered function is called. The newest listener is asked first; true says
 * that the press is dealt with.
 */
export type OnBackButton = (handler: () => boolean) => () => void
