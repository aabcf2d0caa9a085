import { useState } from 'react'
import type { SortChoice } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { CheckRows } from './CheckRows'

type Rating = 'teacher_review_max_to_min' | 'review_max_to_min'
type Props = {
  saved: SortChoice
  /** Searches and favourites call it by different names. */
  rating: Rating
  /** Chosen where no order was saved. */
  ratingFirst?: boolean
  onDone: (sort: SortChoice) => void
}

/** Which courses come first. */
export function SortForm({ saved, rating, ratingFirst, onDone }: Props) {
  const t = useStrings()
  const options = [
    { value: 'price_low_to_high', label: t.searchPriceLowToHigh },
    { value: 'price_high_to_low', label: t.searchPriceHighToLow },
    { value: rating, label: t.searchReview5To0 },
    { value: 'distance_short_to_long', label: t.distanceShortToLong },
    { value: 'lesson_date_near_to_far', label: t.lesson_date_near_to_far },
    { value: 'publish_date_new_to_old', label: t.publish_date_new_to_old },
  ] as const
  const held = options.map(({ value }) => value).filter(key => saved[key] === 1)
  const [chosen, setChosen] = useState(held.length || !ratingFirst ? held : [rating])
  const finish = () =>
    onDone(Object.fromEntries(options.map(({ value }) => [value, chosen.includes(value) ? 1 : ''] as const)))

  return (
    <ScreenFrame title={t.sort} action={{ text: t.done, testID: 'sortDoneButton', onPress: finish }} scroll>
      <CheckRows
        single
        color={COLORS.GREY_DANK}
        options={options}
        chosen={chosen}
        onChange={setChosen}
        testID={position => `sortType${position}`}
      />
    </ScreenFrame>
  )
}
