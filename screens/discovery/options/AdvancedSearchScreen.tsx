import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SavedSearch } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { findDistricts, type ChosenDistrict } from '@/app/rules/districts'
import { ChipGrid } from '@/screens/shared/form/ChipGrid'
import { choicesText, readChoices } from '@/screens/shared/form/choices'
import { RegionChecklist } from '@/screens/shared/form/RegionChecklist'
import { useGenders } from '@/screens/shared/form/useGenders'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { ADVANCE_SEARCH } from '@/state/slices/search'
import { useSlice } from '@/state/useSlice'
import { getAgeGroupDetail, getCourseCategoryRegisterStudent, getListRegion, withDistricts } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { OptionSection } from '../shared/OptionSection'
import { CheckRows } from './CheckRows'
import { PriceRange } from './PriceRange'
import { TimeBands, type TimeBand } from './TimeBands'
import { useHandBack } from './useHandBack'
import { usePrices } from './usePrices'

const weekdays = [
  { value: '1', label: 'date_mon' },
  { value: '2', label: 'date_tue' },
  { value: '3', label: 'date_wed' },
  { value: '4', label: 'date_thu' },
  { value: '5', label: 'date_fri' },
  { value: '6', label: 'date_sat' },
  { value: '0', label: 'date_sun' },
] as const

/** Years of teaching. An end of 0 is open. */
const experiences = [
  { label: '0 – 5年', value: { start: '0', end: '5' } },
  { label: '6 – 10年', value: { start: '6', end: '10' } },
  { label: '10 – 20年', value: { start: '10', end: '20' } },
  { label: '20年或以上', value: { start: '20', end: '0' } },
]

const nothing = {
  /** Until the user changes them, these two are as the last search had them. */
  categories: undefined as string[] | undefined,
  districts: undefined as ChosenDistrict[] | undefined,
  days: [] as string[],
  ages: [] as string[],
  times: [] as TimeBand[],
  experience: [] as (typeof experiences)[number]['value'][],
  gender: [] as number[],
  certification: [] as string[],
}

/** A search by what the courses and their tutors are like. */
export function AdvancedSearchScreen() {
  const t = useStrings()
  const handBack = useHandBack()
  const { listRegion } = useSlice('getListRegion')
  const { courseCategoriesRegisterCourse } = useSlice('getCourseCategory')
  const regions = useAnswer(getListRegion, withDistricts, { quiet: true, held: listRegion })
  const categories = useAnswer(
    getCourseCategoryRegisterStudent,
    {},
    { quiet: true, held: courseCategoriesRegisterCourse },
  )
  const ages = useAnswer(getAgeGroupDetail, {}, { quiet: true, held: useSlice('getAgeGroupDetail').result })
  const { genders } = useGenders({ quiet: true })
  const lists = [categories, regions, ages]

  const saved: SavedSearch = useSlice('saveValueSearch').request || {}
  const advanced: SavedSearch = saved.type === ADVANCE_SEARCH ? saved : {}
  const [chosen, setChosen] = useState(() => ({ ...nothing, times: readChoices<TimeBand>(advanced.timer) }))
  const [prices, setPrices] = usePrices(advanced)
  const choose = (choice: Partial<typeof nothing>) => setChosen(held => ({ ...held, ...choice }))

  const districts = chosen.districts ?? findDistricts(regions.answer ?? [], readChoices(saved.district_id))
  const interests = chosen.categories ?? (categories.answer ? readChoices<string>(saved.category_id) : [])

  const search = () =>
    handBack.search('AdvanceSearch', {
      ...prices,
      type: ADVANCE_SEARCH,
      category_id: choicesText(interests),
      district_id: choicesText(districts.map(({ id }) => id)),
      course_type_id: advanced.course_type_id ?? '',
      timer: choicesText(chosen.times),
      lesson_day: choicesText(chosen.days),
      age_group_id: choicesText(chosen.ages),
      teacher_experience: choicesText(chosen.experience),
      teacher_gender: chosen.gender.map(value => JSON.stringify(value)).join(),
      teacher_certification: chosen.certification.join(),
    })

  const single = { single: true, testID: (position: number) => `sortType${position}` }
  return (
    <ScreenFrame
      title={t.advancedSearch}
      loading={lists.some(({ loading }) => loading)}
      scroll
      footer={
        <View style={styles.footer}>
          <KVButton isStudent {...testIdProps('btnQueryAdvanceSearch')} text={t.search_advance} onPress={search} />
        </View>
      }
    >
      {/* All at once: each list on its way would push down what stands below it. */}
      {lists.every(({ answer, loading }) => answer || !loading) && (
        <View {...testIdProps('filterScrollContent')}>
          <OptionSection title={t.type}>
            <ChipGrid
              options={(categories.answer ?? []).map(({ id, name }) => ({ value: id, label: name }))}
              chosen={interests}
              onChange={categories => choose({ categories })}
            />
          </OptionSection>
          <OptionSection title={t.district}>
            <RegionChecklist
              regions={regions.answer ?? []}
              chosen={districts}
              onChange={districts => choose({ districts })}
              checkedColor={COLORS.YELLOW_SEARCH}
              uncheckedColor={COLORS.COLOR_LIGHT_GRAY}
            />
          </OptionSection>
          <OptionSection title={t.start_lesson_day}>
            <ChipGrid
              options={weekdays.map(({ value, label }) => ({ value, label: t[label] }))}
              chosen={chosen.days}
              onChange={days => choose({ days })}
            />
          </OptionSection>
          <OptionSection title={t.age_group}>
            <ChipGrid options={ages.answer || []} chosen={chosen.ages} onChange={ages => choose({ ages })} />
          </OptionSection>
          <OptionSection title={t.others}>
            <TimeBands title={t.lesson_start_time} chosen={chosen.times} onChange={times => choose({ times })} />
            <CheckRows
              {...single}
              title={t.teacher_experience}
              options={experiences}
              chosen={chosen.experience}
              onChange={experience => choose({ experience })}
            />
            <CheckRows
              {...single}
              title={t.gender}
              options={genders}
              chosen={chosen.gender}
              onChange={gender => choose({ gender })}
            />
            <CheckRows
              {...single}
              title={t.teacher_certification}
              options={[
                { value: '0', label: t.yes },
                { value: '1', label: t.no },
              ]}
              chosen={chosen.certification}
              onChange={certification => choose({ certification })}
            />
          </OptionSection>
          <OptionSection title={t.price_advance_search}>
            <PriceRange value={prices} onChange={setPrices} />
          </OptionSection>
        </View>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ footer: { padding: 10, backgroundColor: COLORS.WHITE } })
