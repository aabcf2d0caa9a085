import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { ENG, ZHO } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { titleOf, weekdays } from './names'
import type { CalendarTheme } from './types'

const NEXT: ImageSourcePropType = require('./images/next.png')
const PREVIOUS: ImageSourcePropType = require('./images/previous.png')

type Press = (step: () => void, month: Date) => void

export type KVCalendarHeaderProps = {
  lang?: string
  /** Of the English title: y stands for the year, M for the month. */
  monthFormat?: string
  /** In place of the English names; the days begin with Sunday. */
  monthNames?: readonly string[]
  dayNames?: readonly string[]
  hideArrows?: boolean
  renderArrow?: (side: 'left' | 'right') => ReactNode
  /** Decides itself whether to step. */
  onPressArrowLeft?: Press
  onPressArrowRight?: Press
  showIndicator?: boolean
  hideDayNames?: boolean
  /** 0 is Sunday. */
  firstDay?: number
  /** Leaves a column free before the weekdays. */
  weekNumbers?: boolean
  theme?: CalendarTheme
  testID?: string
}
type Props = KVCalendarHeaderProps & {
  month: Date
  addMonth: (months: 1 | -1) => void
  style?: StyleProp<ViewStyle>
}

export function KVCalendarHeader({ month, addMonth, style, ...props }: Props) {
  const { theme = {}, firstDay = 0, testID } = props
  const names = props.lang === ZHO ? weekdays[ZHO] : (props.dayNames ?? weekdays[ENG])

  const arrow = (side: 'left' | 'right') => {
    const isLeft = side === 'left'
    const press = isLeft ? props.onPressArrowLeft : props.onPressArrowRight
    const months = isLeft ? -1 : 1
    const step = () => addMonth(months)
    const id = isLeft ? 'btnPreviousMonth' : 'btnNextMonth'
    return (
      <KVTouchable
        testID={testID ? `${id}-${testID}` : id}
        aria-label={titleOf(new Date(month.getFullYear(), month.getMonth() + months, 1), props)}
        hitSlop={20}
        style={styles.arrow}
        onPress={() => (press ? press(step, month) : step())}
      >
        {props.renderArrow?.(side) ?? (
          <Image
            source={isLeft ? PREVIOUS : NEXT}
            tintColor={theme.arrowColor ?? COLORS.GREY_COLOR_PROFILE}
            style={styles.arrowImage}
          />
        )}
      </KVTouchable>
    )
  }

  return (
    <View style={style}>
      <View style={styles.row}>
        {props.hideArrows ? <View style={styles.arrow} /> : arrow('left')}
        <View style={styles.title}>
          <KVText
            accessibilityRole="header"
            numberOfLines={1}
            style={{
              color: theme.monthTextColor ?? '#2D4150',
              fontSize: theme.textMonthFontSize ?? 16,
              fontWeight: theme.textMonthFontWeight ?? '700',
            }}
          >
            {titleOf(month, props)}
          </KVText>
          {props.showIndicator && <ActivityIndicator color={theme.indicatorColor} />}
        </View>
        {props.hideArrows ? <View style={styles.arrow} /> : arrow('right')}
      </View>
      {!props.hideDayNames && (
        <View aria-hidden style={styles.weekdays}>
          {props.weekNumbers && <View style={styles.weekday} />}
          {names.map((_name, at) => (
            <KVText
              key={at}
              numberOfLines={1}
              style={[
                styles.weekday,
                {
                  color: theme.textSectionTitleColor ?? COLORS.GREY_DANK,
                  fontSize: theme.textDayHeaderFontSize ?? 13,
                  fontWeight: theme.textDayHeaderFontWeight,
                },
              ]}
            >
              {names[(at + firstDay) % 7]}
            </KVText>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrowImage: { width: 24, height: 24 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  weekdays: { flexDirection: 'row', paddingBottom: 4 },
  weekday: { flex: 1, textAlign: 'center' },
})
