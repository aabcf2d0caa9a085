import { ImageBackground, StyleSheet, type ImageBackgroundProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import {
  BG_LOGIN_STUDENT,
  BG_LOGIN_TEACHER,
  BG_PROFILE_STUDENT,
  BG_PROFILE_TEACHER,
  BG_SPLASH_SCREEN_3,
  BG_TEACHER_COURSE_DETAIL,
} from '@/app/constants/images'

const DUSK = { student: '#B34A1D', teacher: '#247366' }

/** Each with the colour that stands in its place until it has come. */
const pictures = {
  splash: { source: BG_SPLASH_SCREEN_3, color: COLORS.ORANGE },
  studentCity: { source: BG_LOGIN_STUDENT, color: DUSK.student },
  teacherCity: { source: BG_LOGIN_TEACHER, color: DUSK.teacher },
  studentProfile: { source: BG_PROFILE_STUDENT, color: DUSK.student },
  teacherProfile: { source: BG_PROFILE_TEACHER, color: DUSK.teacher },
  subjects: { source: BG_TEACHER_COURSE_DETAIL, color: '#D4632B' },
}

type Props = Omit<ImageBackgroundProps, 'source' | 'imageStyle'> & { picture: keyof typeof pictures }

/** A picture that white words stand on. They can be read before it is there. */
export function Backdrop({ picture, style, ...rest }: Props) {
  const { source, color } = pictures[picture]
  return (
    <ImageBackground
      {...rest}
      source={source}
      style={[{ backgroundColor: color }, style]}
      imageStyle={styles.picture}
    />
  )
}

const styles = StyleSheet.create({
  // From edge to edge of its box. A phone takes a per cent of what the padding leaves, a browser without a size the file's.
  picture: { width: 'auto', height: 'auto' },
})
