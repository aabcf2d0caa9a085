import '@expo/metro-runtime' // reloads the page in development
import { AppRegistry, InteractionManager } from 'react-native'
import { enableScreens } from 'react-native-screens'
import { App } from './App'
import { ENG } from './constants/codes'
import './platform/dragRows'
import './platform/formControls'
import './platform/tabKey'
import { store } from './store'

/** In a browser the launch properties stand in the page's address. */
const launchProperties = Object.fromEntries(new URLSearchParams(location.search))

/** Screen readers choose their voice by the page's language, and browsers the shapes of Chinese letters. */
function nameLanguage() {
  const lang = store.getState().i18n.lang === ENG ? 'en' : 'zh-HK'
  if (document.documentElement.lang !== lang) document.documentElement.lang = lang
}
nameLanguage()
store.subscribe(nameLanguage)

// Lists draw their next rows in pauses, of which a browser has none while the wheel turns.
InteractionManager.setDeadline(16)
// The Tab key would walk through the tabs that are out of sight.
enableScreens()
AppRegistry.registerComponent('Kelvora', () => App)
// In place of the app, the page of its shared controls. Only `expo` can fetch a part that has a file of its own.
if (process.env.EXPO_PUBLIC_PHONE && 'kit' in launchProperties) void import('expo').then(() => import('@/dev/kit'))
else AppRegistry.runApplication('Kelvora', { rootTag: document.getElementById('root'), initialProps: launchProperties })
