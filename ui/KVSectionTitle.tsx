import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import {
  IC_QUESTION_CREATE_COURSE_GREY,
  LINE_HEADER_WITH_TEXT_BLUE,
  LINE_HEADER_WITH_TEXT_ORANGE,
} from '@/app/constants/images'
import { normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { device } from '@/app/platform/device'
import { fitText } from './fitText'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'

type Props = {
  text?: string
  textColor?: string
  bodyColor?: string
  /** Corner radii and the like; what the box sets itself stays. */
  bodyStyle?: StyleProp<ViewStyle>
  styleContainer?: StyleProp<ViewStyle>
  isStudent?: boolean
  isShowIconQuestion?: boolean
  onPressQuestion?: () => void
  styleIconQuestion?: StyleProp<ViewStyle>
}

export const KVSectionTitle = ({
  text = '',
  textColor,
  bodyColor,
  bodyStyle,
  styleContainer,
  isStudent,
  ...props
}: Props) => (
  <View style={styleContainer}>
    <View style={styles.row}>
      <View style={[bodyStyle, styles.box, { backgroundColor: bodyColor }]}>
        <KVText
          role="heading"
          size="medium"
          numberOfLines={1}
          style={{ color: textColor, fontSize: fitText(text, WINDOW_WIDTH - 60, normalize(2.1)) }}
        >
          {text}
        </KVText>
      </View>
      {props.isShowIconQuestion && (
        <KVTouchable
          accessibilityLabel={`${text}?`}
          onPress={props.onPressQuestion}
          style={[styles.question, props.styleIconQuestion]}
        >
          <Image source={IC_QUESTION_CREATE_COURSE_GREY} resizeMode="contain" style={styles.icon} />
        </KVTouchable>
      )}
    </View>
    <Image
      source={isStudent ? LINE_HEADER_WITH_TEXT_ORANGE : LINE_HEADER_WITH_TEXT_BLUE}
      resizeMode="stretch"
      style={styles.rule}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginLeft: 1 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    height: 40,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: '#ddd',
    borderBottomWidth: device.isIos ? 0 : 1,
    boxShadow: '0px 2px 2px rgba(0, 0, 0, 0.2)',
  },
  question: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', height: 40, marginLeft: 5 },
  icon: { width: 20, height: 20 },
  rule: { width: '100%', height: 2 },
})
