import { currentVersion } from '../constants/layout'
import { checkNull, versionCompare } from '../constants/utils'

/** The server has published a newer app than the installed one. */
export const needUpdate = (published?: string) =>
  !checkNull(published) && versionCompare(currentVersion, published) === -1

/** True for every installed version up to the published one; payment screens then take their normal path. */
export const isPublish = (published?: string) =>
  !checkNull(published) && versionCompare(currentVersion, published) !== 1
