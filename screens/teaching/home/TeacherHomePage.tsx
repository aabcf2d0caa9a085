import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { ABOVE_HOME_ICON, WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useIsShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useBadges } from '@/screens/shared/page/useBadges'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { getFlowIntroduceTeacherHomes, getTeacherHomePageImage } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { IntroSheet } from './IntroSheet'

type Props = {
  title: string
  /** Stands above the picture. */
  heading?: ReactNode
  /** Says that a course can be listed. */
  button: string
}

/** Invites a tutor to list a course, and tells what the marketplace offers. */
export function TeacherHomePage({ title, heading, button }: Props) {
  const t = useStrings()
  const { name } = useRole()
  const navigation = useNavigation()
  const badges = useBadges()
  const isMember = !!useSlice('auth')[name]
  const { imageTeacherHomePage } = useSlice('getTeacherHomePageImage')
  const { flowIntroduceTeacherHome } = useSlice('getFlowIntroduceTeacherHomes')
  const pictures = useAnswer(getTeacherHomePageImage, {}, { held: imageTeacherHomePage, quiet: true })
  const slides = useAnswer(getFlowIntroduceTeacherHomes, {}, { held: flowIntroduceTeacherHome, quiet: true })
  const [isReading, setReading] = useState(false)
  const isShown = useIsShown()

  const load = useEffectEvent(() => {
    if (isMember) badges.load()
  })
  useEffect(() => load(), [])

  const openIntro = () => {
    setReading(true)
    void slides.need().then(found => setReading(!!found))
    // Those that are known show at once, and give way to newer ones.
    if (slides.answer) slides.refresh()
  }
  const picture = pictures.answer?.[0]?.path
  return (
    <ScreenFrame
      title={title}
      back={false}
      shadow={false}
      loading={isReading && !slides.answer}
      city
      scroll
      contentStyle={styles.content}
    >
      {heading}
      <KVImage
        source={picture && serverPicture(picture)}
        resizeMode="cover"
        bgLoading="transparent"
        style={styles.picture}
      />
      <View style={styles.actions}>
        <KVButton
          {...testIdProps('btnCreateCourse')}
          boldText
          text={button}
          customColorButton={COLORS.BLUE}
          onPress={() => navigation.navigate(SCREENS.CreateCourse)}
        />
        <KVTouchable {...testIdProps('btnIntro')} style={styles.intro} onPress={openIntro}>
          <Icon name="circle-question" size={25} color={COLORS.GREY} />
          <KVText size="large" style={styles.white}>
            {t.what_is_kelvora_des}
          </KVText>
        </KVTouchable>
      </View>
      <IntroSheet
        visible={isReading && isShown && !!slides.answer}
        slides={slides.answer ?? []}
        onClose={() => setReading(false)}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 20, paddingTop: 20, paddingBottom: ABOVE_HOME_ICON },
  picture: { width: WINDOW_WIDTH, height: WINDOW_WIDTH },
  actions: { gap: 10, paddingHorizontal: 40, paddingBottom: 10 },
  intro: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, padding: 10 },
  white: { color: COLORS.WHITE },
})
