import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { setLanguage } from '@/state/slices/local'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getLanguage, setDefaultLanguage } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

/** Switches every text of the app, and saves the choice as the member's own. */
export function LanguageScreen(_: StaticScreenProps<{ params: { isStudent: boolean } }>) {
  const t = useStrings()
  const current = useLanguage()
  const dispatch = useDispatch()
  const { accent } = useRole()

  const { languages: held } = useSlice('getLanguage')
  const { answer: languages, loading } = useAnswer(getLanguage, {}, { held, quiet: held.length > 0 })
  const [save] = useRequest(setDefaultLanguage)
  const choose = (code: string) => {
    dispatch(setLanguage(code))
    save()
  }

  return (
    <ScreenFrame title={t.language} loading={loading && !languages} scroll contentStyle={styles.rows}>
      {languages?.map(({ value = '', name }) => {
        const code = value.toLowerCase()
        const isChosen = code === current
        return (
          <KVTouchable
            key={value}
            testID={code}
            accessibilityRole="radio"
            aria-checked={isChosen}
            style={styles.row}
            onPress={() => choose(code)}
          >
            <View style={[styles.mark, { backgroundColor: isChosen ? accent : COLORS.GREY_DANK }]} />
            <KVText size="medium">{name}</KVText>
          </KVTouchable>
        )
      })}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: COLORS.GREY,
  },
  mark: { width: 16, height: 16, borderRadius: 8 },
})
