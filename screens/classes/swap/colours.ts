/** The two sides of a swap. */
export const GIVEN_UP = '#fbbe46'
export const TAKEN = '#96b473'
/** The buttons of the search for another course. */
export const SEARCH = '#459f90'
