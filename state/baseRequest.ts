import { useMemo } from 'react'
import { useStore } from 'react-redux'
import type { LanguageCode, RoleCode } from '@/app/constants/codes'
import { roleOf } from './roles'
import type { RootState } from './slices'

type Base = { language: LanguageCode; device_token: string }

/** What every request carries; with a role also its user's token, empty when nobody of that role is signed in. */
export function baseRequest(state: RootState): Base
export function baseRequest(state: RootState, role: RoleCode): Base & { token: string }
export function baseRequest({ i18n, getTokenFirebase, auth }: RootState, role?: RoleCode) {
  const base = { language: i18n.lang, device_token: getTokenFirebase.token }
  const user = role && auth[roleOf(role).name]
  return role ? { ...base, token: user ? user.token : '' } : base
}

/** For screens: reads the store when it is called, so a request always carries the newest language and session. */
export function useBaseRequest() {
  const store = useStore<RootState>()
  return useMemo(() => {
    function base(): Base
    function base(role: RoleCode): Base & { token: string }
    function base(role?: RoleCode) {
      return role ? baseRequest(store.getState(), role) : baseRequest(store.getState())
    }
    return base
  }, [store])
}
