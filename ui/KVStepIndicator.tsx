import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_STEP_PROGRESS_SUCCESS } from '@/app/constants/images'
import { normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { fitText } from './fitText'
import { KVText } from './KVText'

const BOX_WIDTH = WINDOW_WIDTH / 3.7
const LABEL_WIDTH = BOX_WIDTH - 4
const look = {
  stepIndicatorCurrentColor: COLORS.BLUE as string,
  stepIndicatorFinishedColor: '#E15E2F',
  stepIndicatorUnFinishedColor: COLORS.GREY_DANK as string,
  currentStepStrokeWidth: 5,
  stepStrokeWidth: 0,
  stepStrokeCurrentColor: COLORS.BLUE as string,
  currentStepIndicatorSize: 40,
}
type StepStatus = 'finished' | 'current' | 'unfinished'

type Props = {
  /** One text for each step. */
  labels: readonly string[]
  currentPosition: number
  stepCount?: number
  customStyles?: Partial<typeof look>
  /** Draws what a step holds in place of its label. */
  renderStepIndicator?: (step: { position: number; stepStatus: StepStatus }) => ReactNode
}

/** How far the user has come on a road of a few screens. */
export function KVStepIndicator({ labels, currentPosition, stepCount, ...props }: Props) {
  const style = { ...look, ...props.customStyles }
  // All labels are as large as the longest one allows.
  const fontSize = Math.min(...labels.map(label => fitText(label, LABEL_WIDTH, normalize(1.8))))
  const colors = {
    finished: style.stepIndicatorFinishedColor,
    current: style.stepIndicatorCurrentColor,
    unfinished: style.stepIndicatorUnFinishedColor,
  }
  const statusOf = (position: number): StepStatus =>
    position === currentPosition ? 'current' : position < currentPosition ? 'finished' : 'unfinished'

  return (
    <View style={[styles.row, { height: style.currentStepIndicatorSize }]}>
      {labels.slice(0, stepCount).map((label, position) => {
        const stepStatus = statusOf(position)
        const isCurrent = stepStatus === 'current'
        return (
          <View key={position} aria-current={isCurrent && 'step'} style={styles.cell}>
            {position > 0 && (
              <View style={styles.dots}>
                {[1, 2, 3].map(dot => (
                  <View key={dot} style={[styles.dot, { backgroundColor: colors[statusOf(position - 1)] }]} />
                ))}
              </View>
            )}
            <View
              style={[
                styles.box,
                {
                  backgroundColor: colors[stepStatus],
                  borderWidth: isCurrent ? style.currentStepStrokeWidth : style.stepStrokeWidth,
                  borderColor: style.stepStrokeCurrentColor,
                },
              ]}
            >
              {stepStatus === 'finished' && <Image source={IC_STEP_PROGRESS_SUCCESS} style={styles.done} />}
              {props.renderStepIndicator?.({ position, stepStatus }) ?? (
                <KVText numberOfLines={1} style={[styles.label, { fontSize }]}>
                  {label}
                </KVText>
              )}
            </View>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  // As wide as the window, also on a page with margins: three steps need it.
  row: { flexDirection: 'row', alignSelf: 'center', width: WINDOW_WIDTH, marginVertical: 5 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: BOX_WIDTH,
    height: 50,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // Its tick lies in the right corner, also of a box that is narrower than the picture.
  done: { position: 'absolute', right: 0, width: Math.max(BOX_WIDTH, 105), height: 50 },
  label: { width: LABEL_WIDTH, color: COLORS.WHITE, fontWeight: '700', textAlign: 'center' },
  // Three dots of 5 with gaps of 2, in the middle of the border between two cells.
  dots: { position: 'absolute', left: -9.5, flexDirection: 'row', gap: 2 },
  dot: { width: 5, height: 5, borderRadius: 3 },
})
