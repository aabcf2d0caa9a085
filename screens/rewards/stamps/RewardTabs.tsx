import type { ComponentProps, ReactNode } from 'react'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { TabbedLists } from '../shared/TabbedLists'
import { Waiting } from '../shared/Waiting'
import { FreeClassList } from './FreeClassList'
import { GiftGrid } from './GiftGrid'

type Props<Gift> = {
  title: string
  classes: ComponentProps<typeof FreeClassList>
  gifts: ComponentProps<typeof GiftGrid<Gift>>
  loading?: boolean
  /** Stands above the tabs. */
  children?: ReactNode
}

/** What stamps buy: places in classes, and gifts. */
export function RewardTabs<Gift>({ classes, gifts, ...frame }: Props<Gift>) {
  const t = useStrings()
  const isWaiting = (list: { rows?: unknown }) => !list.rows && !frame.loading
  return (
    <TabbedLists
      {...frame}
      underline={false}
      tabs={[
        {
          title: t.free_class,
          icon: color => <Icon name="profile-card" size={20} color={color} />,
          reload: classes.reload,
          page: isWaiting(classes) ? <Waiting /> : <FreeClassList {...classes} />,
        },
        {
          title: t.free_gift,
          icon: color => <Icon name="gift" size={20} color={color} />,
          reload: gifts.reload,
          page: isWaiting(gifts) ? <Waiting /> : <GiftGrid {...gifts} />,
        },
      ]}
    />
  )
}
