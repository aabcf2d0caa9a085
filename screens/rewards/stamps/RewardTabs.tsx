import type { ReactNode } from 'react'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { TabbedLists } from '../shared/TabbedLists'

type List = { load: () => void; page: ReactNode }
type Props = { title: string; classes: List; gifts: List; loading?: boolean; children?: ReactNode }

/** What stamps buy: places in classes, and gifts. */
export function RewardTabs({ classes, gifts, ...frame }: Props) {
  const t = useStrings()
  return (
    <TabbedLists
      {...frame}
      underline={false}
      tabs={[
        { ...classes, title: t.free_class, icon: color => <Icon name="profile-card" size={20} color={color} /> },
        { ...gifts, title: t.free_gift, icon: color => <Icon name="gift" size={20} color={color} /> },
      ]}
    />
  )
}
