import { useState, type ComponentType } from 'react'
import { useIsShown } from '@/app/stack/useIsShown'
import type { DateTimeDialogProps, StepProps } from './types'

const at = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes())

/** Asks for the day first and then for its time, where one dialog can't ask for both. */
export const inSteps = (Step: ComponentType<StepProps>) =>
  function DateTimeDialog({ visible, mode, onChange, onClose, ...look }: DateTimeDialogProps) {
    const [day, setDay] = useState<Date | null>(null)
    // It goes with its page.
    const isShown = useIsShown()
    if (!visible || !isShown) return null

    const close = (how: 'chosen' | 'dismissed') => {
      setDay(null)
      onClose(how)
    }
    const chooseDay = (chosen: Date) => {
      const midnight = new Date(chosen.getFullYear(), chosen.getMonth(), chosen.getDate())
      onChange(midnight)
      if (mode === 'date') close('chosen')
      else setDay(midnight)
    }
    const chooseTime = (time: Date) => {
      onChange(at(day ?? new Date(), time))
      close('chosen')
    }
    return mode === 'time' || day ? (
      <Step
        key="time"
        {...look}
        mode="time"
        value={day ? new Date() : look.value}
        onChoose={chooseTime}
        onDismiss={() => close('dismissed')}
      />
    ) : (
      <Step key="date" {...look} mode="date" onChoose={chooseDay} onDismiss={() => close('dismissed')} />
    )
  }
