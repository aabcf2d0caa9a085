import dayjs from 'dayjs'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { checkNull } from '@/app/constants/utils'
import type { Strings, TextKey } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { timeNow } from '@/app/rules/moments'
import { inEach, missing, type Rule } from '@/state/form'
import type { CourseForm } from './courseForm'
import { courseFields, fieldNames, type FieldName } from './fields'
import { isLocked, type Listing } from './listing'

/**
 * An empty field, or a count of nothing. What was empty in a listed private class may stay so; any other class may go on
 * without a choice that it never had.
 */
function lacks(name: FieldName, value: string, listing: Listing) {
  const field = courseFields[name]
  const isAsListed = listing.listed?.[name] === value
  if (checkNull(value)) return !(isAsListed && (isPrivate(listing) || 'choices' in field))
  return field.kind === 'digits' && field.least !== '0' && Number(value) === 0 && !isAsListed
}

/** Fields that the form doesn't show have no say, and neither have those that can't be changed any more. */
export function formRules(form: CourseForm, listing: Listing, t: Strings): Rule<CourseForm>[] {
  const locked = isLocked(listing)
  const open = fieldNames.filter(name => !(locked && courseFields[name].isPromised))
  const fields = open.flatMap(name => {
    const field = courseFields[name]
    const within = field.kind === 'digits' && field.within
    return [
      field.missing && { field: name, wrong: lacks(name, form[name], listing), text: t[field.missing] },
      within && {
        field: name,
        wrong: Number(form[name]) > Number(form[within]),
        text: t.min_number_cannot_more_than_vacancy,
      },
    ].filter(rule => !!rule)
  })
  const { courseUpdate } = listing.params
  const lesson = t.please_complete_lesson
  const rows = [
    ...inEach('list_lesson', form.list_lesson, row =>
      missing(row, { date_lesson: lesson, start_time: lesson, end_time: lesson }),
    ),
    ...inEach('list_class', form.list_class, row => {
      const before = courseUpdate && listing.listed?.list_class.find(({ id }) => id === row.id)
      return missing(row, {
        region_id: t.please_select_region,
        district_id: t.please_select_district,
        address: t.please_select_address,
      }).filter(({ field }) => !before || before[field])
    }),
  ]
  const hasCover = form.listImages.some(({ id }) => id === IMAGE_16_9)
  return [
    ...fields,
    ...(locked ? [] : rows),
    { field: 'listImages', wrong: !hasCover, text: t.please_choose_this_image },
  ]
}

/** What is wrong with the times of the lessons. Whether a day may be over is asked for only where it matters. */
export function lessonFault({ list_lesson }: CourseForm, mayBeOver: boolean): TextKey | undefined {
  const today = timeNow().slice(0, 10)
  for (const { date_lesson, start_time, end_time } of list_lesson) {
    if (!mayBeOver && dayjs(date_lesson).isBefore(today)) return 'please_select_future_date'
    if (end_time < start_time) return 'time_is_greater_then_time_from'
  }
}
