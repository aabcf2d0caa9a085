/** What the editor of a CV is opened for. */
export const EDIT_CV = '1'
export const ADD_NEW_CV = '2'
