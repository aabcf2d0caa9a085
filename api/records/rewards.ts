import type { Picture } from '@/app/constants/pictures'
import type { Numeric } from './shared'

/** A course that stamps can buy, or have bought. */
export type FreeClass = {
  course_id: string
  course_class_id?: string
  course_title: string
  district_name: string
  image: Picture[]
  redeem_stamp: Numeric
  total_vacancy?: Numeric
  number_student_registration?: Numeric
}
export type MyStamp = { total_stamp?: number; stamp_due_date: string; content: string; detail?: FreeClass[] }

type GiftName = { id: string; gift_name: string; description: string }
export type FreeGift = { Freegift: GiftName; FreegiftImage: Picture[]; remain_redeem: Numeric | boolean }

/** With `has_coupon` the student's redemption and its place, else the places to choose from. */
export type FreeGiftDetail = {
  Freegift: GiftName & {
    store_id: string
    stamp_required_qty: Numeric
    redemption_due_date: string
    redeem_person_qty: Numeric
    redeem_quota_qty: Numeric
    redeem_total_qty: Numeric
  }
  FreegiftImage: Picture[]
  FreegiftStore: { name: string }
  memeber_remain_stamp: Numeric
} & (
  | { has_coupon: false; FreegiftRedeem?: undefined; FreegiftRedeemLoca: { label: string; value: string }[] }
  | {
      has_coupon: true
      FreegiftRedeem: Coupon & { enabled: boolean; created_date: string }
      FreegiftRedeemLoca: RedeemPlace
    }
)
type Coupon = { coupon: string; freegift_qty: Numeric; stamp_required_qty: Numeric }
type RedeemPlace = { FreegiftStoreLoca: { address: string } }

export type GiftRedemption = {
  Freegift: { gift_name: string }
  FreegiftRedeem: Coupon
  FreegiftRedeemLoca: RedeemPlace
}
/** `enabled` says that the coupon has been used. */
export type PastGiftRedemption = {
  Freegift: GiftName & { FreegiftImage: Picture[] }
  FreegiftRedeem: { id: string; enabled: boolean }
}

/** For someone else the person's details, else empty texts; the lesson is empty where a course is taken as a whole. */
export type StampExchange = {
  course_class_id: string
  class_lession_id: string
  fist_name_related: string
  last_name_related: string
  phone_related: string
}
/** The redemption's id when the gift was opened from one. */
export type GiftKey = { freegift_id: string; freegift_redeem_id: string }
export type GiftOrder = {
  freegift_id: string
  store_id: string
  freegift_qty: number
  freegift_redeem_loca_id: string
}
