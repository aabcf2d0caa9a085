import type { StaticScreenProps } from '@react-navigation/native'
import type { EnrolPaymentReply } from '@/api/records'
import { useStrings, type TextKey } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { useReleaseLesson } from './useReleaseLesson'

type Opening = {
  isStudent: boolean
  message?: string
  /** A payment that holds a private lesson until the student leaves. */
  held?: EnrolPaymentReply
}
type Props = StaticScreenProps<{ params: Opening }>

/** Tells either side of something that has come to nothing. */
const notice = (title: TextKey, text: TextKey) =>
  function NoticeScreen({ route }: Props) {
    const { message, held } = route.params.params
    const t = useStrings()
    const { accent, tabBar } = useRole()
    const navigation = useNavigation()
    const releaseLesson = useReleaseLesson()
    const leave = (go: () => void) => {
      releaseLesson(held)
      go()
    }
    useBackPress(() => leave(navigation.goBack))
    return (
      <OutcomePage
        title={t[title]}
        icon={<Icon name="circle-exclamation" size={50} color={accent} />}
        texts={[{ text: message || t[text], size: 'large' }]}
        onClose={() => leave(() => navigation.navigate(tabBar))}
      />
    )
  }

export const PaymentFailedScreen = notice('payment', 'payment_fail')
/** Stands in for a course that was called off. */
export const ClassLostScreen = notice('class_expire_date', 'class_expire_date')
