import { useNavigation as useOwnNavigation, useRoute } from '@react-navigation/native'
import { useMemo } from 'react'
import type { ScreenName } from './routeNames'
import { NavigationService } from './service'

type Routes = ReactNavigation.RootParamList

/**
 * A screen's own navigation: `replace` and `goBack` work on its own route and do nothing once that has gone. It opens others
 * only while it is in front: an answer that comes later leads nobody away from where they are.
 */
export function useNavigation() {
  const own = useOwnNavigation()
  const { key } = useRoute()
  return useMemo(
    () => ({
      navigate: <Name extends keyof Routes>(...to: Parameters<typeof NavigationService.navigate<Name>>) =>
        own.isFocused() && NavigationService.navigate<Name>(...to),
      push: <Name extends keyof Routes>(...to: Parameters<typeof NavigationService.push<Name>>) =>
        own.isFocused() && NavigationService.push<Name>(...to),
      replace: <Name extends keyof Routes>(...to: Parameters<typeof NavigationService.replace<Name>>) =>
        NavigationService.replaceRoute<Name>(key, ...to),
      /** Draws ahead, out of sight, what will soon replace this screen. */
      prepare: (name: ScreenName) => NavigationService.prepareRoute(key, name),
      goBack: () => NavigationService.back(key),
      /** Nobody goes back to these, as far as they were opened on one errand with this screen. */
      forget: (...names: ScreenName[]) => NavigationService.forgetBeside(names, key),
      setParams: (params: object) => own.setParams(params),
      isFocused: () => own.isFocused(),
    }),
    [own, key],
  )
}
