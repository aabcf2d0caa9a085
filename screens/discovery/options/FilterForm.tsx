import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SearchCriteria } from '@/api/records'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { choicesText, readChoices } from '@/screens/shared/form/choices'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListLanguage } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { OptionSection } from '../shared/OptionSection'
import { CheckRows } from './CheckRows'
import { NumberBox } from './NumberBox'
import { PriceRange } from './PriceRange'
import { TimeBands } from './TimeBands'
import { usePrices } from './usePrices'

const privateClass = { course_type_id: PRIVATE_COURSE, group_class: false }
const groupClass = { course_type_id: '', group_class: true }
const anyClass = { course_type_id: '', group_class: false }

const filterOf = ({ course_type_id = '', group_class = false, ...saved }: SearchCriteria) => ({
  course_type_id,
  group_class,
  number_of_vacancy: saved.number_of_vacancy ?? ('' as const),
  vacancy_type: 1 as const,
  timer: saved.timer ?? '',
  course_lang_id: saved.course_lang_id || '[]',
})
type Filter = ReturnType<typeof filterOf> & ReturnType<typeof usePrices>[0]

type Props = {
  saved: SearchCriteria
  offersPrivate?: boolean
  onDone: (filter: Filter) => void
}

/** What a list of courses can be narrowed by. */
export function FilterForm({ saved, offersPrivate, onDone }: Props) {
  const t = useStrings()
  const { languages: held } = useSlice('getListLanguage')
  const { answer: languages = [], loading } = useAnswer(getListLanguage, {}, { quiet: true, held })
  const [filter, setFilter] = useState(() => filterOf(saved))
  const [prices, setPrices] = usePrices(saved)
  const { course_type_id, group_class } = filter
  // A size belongs to groups: without them it is neither shown nor sent.
  const number_of_vacancy = group_class ? filter.number_of_vacancy : ''

  const change = (changed: Partial<typeof filter>) => setFilter({ ...filter, ...changed })
  const finish = () => onDone({ ...filter, ...prices, number_of_vacancy })

  return (
    <ScreenFrame
      title={t.filter}
      action={{ text: t.done, testID: 'filterDoneButton', onPress: finish }}
      loading={loading}
      scroll
    >
      <View {...testIdProps('filterScrollContent')}>
        <OptionSection title={t.class_type}>
          <CheckRows
            single
            options={[
              ...(offersPrivate ? [{ label: t.privateClass, value: privateClass }] : []),
              { label: t.group_class, value: groupClass },
            ]}
            chosen={[{ course_type_id, group_class }]}
            onChange={([chosen = anyClass]) => change(chosen)}
            testID={position => `classType${position}`}
          />
          {group_class && (
            <View style={styles.size}>
              <KVText size="normal" style={styles.sizeLabel}>
                {t.number_of_student}
              </KVText>
              <NumberBox
                accessibilityLabel={t.number_of_student}
                {...testIdProps('numberOfStudent')}
                maxLength={2}
                style={styles.sizeField}
                value={String(number_of_vacancy)}
                onChangeText={text => change({ number_of_vacancy: parseInt(text) || '' })}
              />
            </View>
          )}
        </OptionSection>
        <OptionSection title={t.lesson_time_filter}>
          <TimeBands chosen={readChoices(filter.timer)} onChange={chosen => change({ timer: choicesText(chosen) })} />
        </OptionSection>
        <OptionSection title={t.price}>
          <PriceRange value={prices} onChange={setPrices} />
        </OptionSection>
        <OptionSection title={t.language}>
          <CheckRows
            options={languages.map(({ id, label }) => ({ value: id, label }))}
            chosen={readChoices(filter.course_lang_id)}
            onChange={chosen => change({ course_lang_id: JSON.stringify(chosen) })}
            testID={(_, label) => `filterLanguage_${label}`}
          />
        </OptionSection>
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  size: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 15 },
  sizeLabel: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  sizeField: { width: 70 },
})
