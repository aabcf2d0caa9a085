/** The two sides of a swap. */
export const GIVEN_UP = '#fbbe46'
export const TAKEN = '#96b473'
