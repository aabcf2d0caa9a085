import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider, useDispatch } from 'react-redux'
import { combineReducers, createStore } from 'redux'
import { ENG, ZHO, type LanguageCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage } from '@/app/i18n'
import { student, teacher } from '@/state/roles'
import { KVButton } from '@/ui/KVButton'
import { LoadingCover } from '@/ui/KVLoading'
import { KVSafeAreaView } from '@/ui/KVSafeAreaView'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { controls } from './controls'
import { facilities } from './facilities'
import { frames } from './frames'
import { pickers } from './pickers'
import { records } from './records'
import { sheets } from './sheets'

// Every shared control in its states, without the app around it: ?kit at the end of the address

const SPEAK = 'kit/speak'
const i18n = (state = { lang: ZHO as LanguageCode }, action: { type: string; lang?: LanguageCode }) =>
  action.type === SPEAK && action.lang ? { lang: action.lang } : state
const store = createStore(combineReducers({ i18n }))

const Sections = ({ isStudent }: { isStudent: boolean }) =>
  [...controls, ...pickers, ...records, ...sheets].map(({ title, Demo, wide }) => (
    <View key={title + isStudent} testID={title} style={styles.section}>
      <KVText size="xx-small" style={styles.title}>
        {title}
      </KVText>
      <View style={!wide && styles.inset}>
        <Demo isStudent={isStudent} />
      </View>
    </View>
  ))
const StudentSections = student(Sections)
const TeacherSections = teacher(Sections)

const screens = [...frames, ...facilities]

function Kit() {
  const lang = useLanguage()
  const dispatch = useDispatch()
  const [isStudent, setStudent] = useState(true)
  const [frame, setFrame] = useState<string>()
  const close = () => setFrame(undefined)

  return (
    <KVSafeAreaView>
      <View style={styles.bar}>
        <KVButton
          height={40}
          text={isStudent ? 'Student' : 'Teacher'}
          isStudent={isStudent}
          onPress={() => setStudent(!isStudent)}
        />
        <KVButton
          height={40}
          text={lang}
          customColorButton={COLORS.GREY_DANK}
          onPress={() => dispatch({ type: SPEAK, lang: lang === ZHO ? ENG : ZHO })}
        />
      </View>
      <KVScrollView contentContainerStyle={styles.content}>
        {isStudent ? <StudentSections isStudent /> : <TeacherSections isStudent={false} />}
        {screens.map(({ title }) => (
          <KVButton key={title} text={title} isStudent={isStudent} onPress={() => setFrame(title)} />
        ))}
      </KVScrollView>
      {screens.map(({ title, Student, Teacher }) => (
        <Modal key={title} visible={frame === title} onRequestClose={close}>
          {isStudent ? <Student close={close} /> : <Teacher close={close} />}
        </Modal>
      ))}
    </KVSafeAreaView>
  )
}

registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <Kit />
    </Provider>
    <LoadingCover />
  </SafeAreaProvider>
))

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 10, padding: 10 },
  content: { gap: 30, paddingBottom: 40 },
  section: { gap: 10 },
  inset: { gap: 10, paddingHorizontal: 10 },
  title: { paddingHorizontal: 10, color: COLORS.GREY_DANK },
})
