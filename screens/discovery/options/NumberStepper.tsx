import { StyleSheet } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { Stepper } from '@/ui/Stepper'

type Props = { value: number; min: number; max: number; press: (value: number) => void; iconSize?: number }

/** "Less than" so many. */
export function NumberStepper({ value, press, ...range }: Props) {
  const { less_than } = useStrings()
  const isEnglish = useLanguage() === ENG
  return (
    <Stepper value={value} onChange={press} {...range}>
      <KVText size="medium" style={styles.text}>
        {isEnglish ? `${less_than} ${Math.abs(value)} +` : `${Math.abs(value)} ${less_than} +`}
      </KVText>
    </Stepper>
  )
}

const styles = StyleSheet.create({ text: { color: COLORS.ORANGE } })
