import { useSelector } from 'react-redux'
import type { RootState } from './slices'

/** One slice of the store; the component redraws when it changes. */
export const useSlice = <Name extends keyof RootState>(name: Name) => useSelector((state: RootState) => state[name])
