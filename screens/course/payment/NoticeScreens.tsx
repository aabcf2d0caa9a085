import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings, type TextKey } from '@/app/i18n'
import { useNavigation } from '@/app/navigation/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { roles } from '@/state/roles'
import { Icon } from '@/ui/Icon'

type Props = StaticScreenProps<{ params: { isStudent: boolean; message?: string } }>

/** Tells either side of something that has come to nothing. */
const notice = (title: TextKey, text: TextKey) =>
  function NoticeScreen({ route }: Props) {
    const { isStudent, message } = route.params.params
    const t = useStrings()
    const navigation = useNavigation()
    const role = isStudent ? roles.student : roles.teacher
    return (
      <OutcomePage
        title={t[title]}
        role={role}
        icon={<Icon name="circle-exclamation" size={50} color={role.accent} />}
        texts={[{ text: message || t[text], size: 'large' }]}
        onClose={() => navigation.navigate(role.tabBar)}
      />
    )
  }

export const PaymentFailedScreen = notice('payment', 'payment_fail')
/** Stands in for a course that was called off. */
export const ClassLostScreen = notice('class_expire_date', 'class_expire_date')
