import { device } from '@/app/platform/device'

type TestIdProps = { testID?: string; accessibilityLabel?: string }

/** Test automation finds a control by its id on iOS and by its label on Android. */
export const testIdProps = (id: string): TestIdProps => (device.isIos ? { testID: id } : { accessibilityLabel: id })
