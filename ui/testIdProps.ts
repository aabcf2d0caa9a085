import { config } from '@/app/constants/config'
import { device } from '@/app/platform/device'

type TestIdProps = { testID?: string; accessibilityLabel?: string }

/**
 * Test automation finds a control by its id on iOS and by its label on Android, where it runs builds with `DEBUG`. A
 * user's phone reads labels aloud, so there the control keeps its own.
 */
export function testIdProps(id?: string): TestIdProps {
  if (!id) return {}
  return device.isIos || !config.DEBUG ? { testID: id } : { accessibilityLabel: id }
}
