export { Icon } from '@/app/platform/icon'
export type { IconName } from '@/app/constants/icons'
