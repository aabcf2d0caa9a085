import { useState } from 'react'
import { useStrings } from '@/app/i18n'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { ClassButton } from './ClassButton'

/** Calls the class off, once its tutor has said why. */
export function CancelClass({ about, onSubmit }: { about: string[]; onSubmit: (reason: string) => void }) {
  const t = useStrings()
  const [isAsking, setAsking] = useState(false)
  return (
    <>
      <ClassButton text={t.cancel_class_new} testID="btnCancelClass" onPress={() => setAsking(true)} />
      <ReasonDialog
        purpose="cancelClass"
        about={about}
        visible={isAsking}
        onClose={() => setAsking(false)}
        onSubmit={onSubmit}
      />
    </>
  )
}
