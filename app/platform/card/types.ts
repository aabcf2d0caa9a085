/** The payment provider's name for the card that was typed in. */
export type CardResult = { id?: string; tokenId?: string; type?: 'card' }

export type Card = {
  /** Fails when the form is closed or reports an error. */
  open: (publicKey: string) => Promise<CardResult>
}
