import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Review } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import type { From } from '@/screens/shared/page/useAnswer'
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
  /** Left out until the server has told. */
  rating?: Rating
  /** What stands beside the stars of somebody whom nobody has rated. */
  unrated?: string
  /** The answer that brings the reviews. */
  from: From<unknown>
  data: Review[] | undefined
  row: (review: Review, index: number) => ReactElement
  loading?: boolean
  reload?: () => void
}

/** All that students think of a tutor or a course. */
export function RatingPage({ title, picture, name, code, rating, unrated, loading, ...list }: Props) {
  const t = useStrings()
  const head = (
    <View style={styles.head}>
      <SubjectBox name={name} code={code} before={picture}>
        {rating && <StarRating onColor star={rating.average} />}
        {unrated && rating && !rating.average && (
          <KVText size="small" style={styles.white}>
            ({unrated})
          </KVText>
        )}
      </SubjectBox>
      {rating && (
        <>
          <RatingSummary {...rating} />
          <View style={styles.strip}>
            <KVText>{t.allReviews}</KVText>
          </View>
        </>
      )}
    </View>
  )
  return (
    <ScreenFrame title={title} loading={loading}>
      <RefreshingList {...list} ListHeaderComponent={head} emptyMessage={t.no_comment} ground={COLORS.GREY} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  head: { backgroundColor: COLORS.WHITE },
  white: { color: COLORS.WHITE },
  strip: { height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.GREY },
})
