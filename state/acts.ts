import { useSyncExternalStore } from 'react'
import { listen } from './outcomes'

/** How many things have been done for a member, or may have been: what was asked for before the last one is out of date. */
let acts = 0
export const actsSoFar = () => acts
export const countAct = () => void acts++
/** How many things have been done, for what is drawn anew after each. */
export const useActs = () => useSyncExternalStore(listen, actsSoFar)
