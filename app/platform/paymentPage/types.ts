/** A payment provider's checkout, from its first page to the one that tells the outcome. It fills its room. */
export type PaymentPageProps = {
  address: string
  /** Begins without the cookies that earlier checkouts have left. */
  forgetful?: boolean
  /** What the last page says; only the marketplace's own server is listened to. */
  onResult: (text: string) => void
  /** A page stands, or is on its way: by then what the one before has sent may be done. */
  onStep: (isOnItsWay: boolean) => void
  /** A page could not be loaded. */
  onError: () => void
}
