import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Review } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'
import { SubjectBox } from '../shared/SubjectBox'
import { RatingSummary, type Rating } from './RatingSummary'

type Props = {
  title: string
  picture: ReactNode
  /** Who or what is rated. */
  name?: string
  code?: string
  rating: Rating
  reviews?: Review[]
  row: (review: Review, index: number) => ReactElement
  loading: boolean
  reload: () => void
}

/** All that students think of a tutor or a course. */
export function RatingPage({ title, picture, name, code, rating, reviews, row, loading, reload }: Props) {
  const t = useStrings()
  const head = (
    <View style={styles.head}>
      <SubjectBox name={name} code={code} before={picture}>
        <StarRating onColor star={rating.average} />
        {!loading && !rating.average && (
          <KVText size="small" style={styles.white}>
            ({t.no_reviews})
          </KVText>
        )}
      </SubjectBox>
      <RatingSummary {...rating} />
      <View style={styles.strip}>
        <KVText>{t.allReviews}</KVText>
      </View>
    </View>
  )
  return (
    <ScreenFrame title={title} loading={loading}>
      <RefreshingList
        data={reviews}
        row={row}
        reload={reload}
        ListHeaderComponent={head}
        emptyMessage={loading ? ' ' : t.no_comment}
        style={reviews?.length ? styles.list : undefined}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  head: { backgroundColor: COLORS.WHITE },
  white: { color: COLORS.WHITE },
  strip: { height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.GREY },
  list: { backgroundColor: COLORS.GREY },
})
