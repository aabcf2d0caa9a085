import type { ComponentProps } from 'react'
import { COLORS } from '@/app/constants/colors'
import { IC_REPORT_CLASS_SUCCESS } from '@/app/constants/images'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'

/** Thanks a student for telling the marketplace something; the cross leads home. */
export function ThanksPage({ texts }: Pick<ComponentProps<typeof OutcomePage>, 'texts'>) {
  const { tabBar } = useRole()
  const navigation = useNavigation()
  return (
    <OutcomePage
      testID="contentReportSuccess"
      picture={IC_REPORT_CLASS_SUCCESS}
      pictureSize={{ width: 120, height: 70 }}
      texts={texts}
      close={{ color: COLORS.YELLOW_DARK }}
      onClose={() => navigation.navigate(tabBar)}
    />
  )
}
