import '@expo/metro-runtime' // reloads the page in development
import { AppRegistry } from 'react-native'
import { App } from './App'
import './platform/dragRows'

/** In a browser the launch properties stand in the page's address. */
const launchProperties = Object.fromEntries(new URLSearchParams(location.search))

AppRegistry.registerComponent('Kelvora', () => App)
// In place of the app, the page of its shared controls.
if (process.env.EXPO_PUBLIC_KIT) void import('@/dev/kit')
else AppRegistry.runApplication('Kelvora', { rootTag: document.getElementById('root'), initialProps: launchProperties })
