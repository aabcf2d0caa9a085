import type { ReactNode } from 'react'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { TabbedPages } from '@/screens/shared/page/TabbedPages'
import { Icon } from '@/ui/Icon'

type Props = {
  title: string
  classes: ReactNode
  gifts: ReactNode
  /** Stands above the tabs. */
  children?: ReactNode
}

/** What stamps buy: places in classes, and gifts. */
export function RewardTabs({ title, classes, gifts, children }: Props) {
  const t = useStrings()
  return (
    <ScreenFrame title={title}>
      {children}
      <TabbedPages
        underline={false}
        tabs={[
          { title: t.free_class, icon: color => <Icon name="profile-card" size={20} color={color} />, page: classes },
          { title: t.free_gift, icon: color => <Icon name="gift" size={20} color={color} />, page: gifts },
        ]}
      />
    </ScreenFrame>
  )
}
