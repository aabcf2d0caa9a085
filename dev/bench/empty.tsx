import { createStaticNavigation } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { AppRegistry, View } from 'react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'

/** The least that an app of this stack can be: what the real one's start is measured against. */
const Navigation = createStaticNavigation(
  createStackNavigator({ screens: { Home: () => <View testID="home" style={{ width: 9, height: 9 }} /> } }),
)
const store = createStore(() => ({}))
const Empty = () => (
  <Provider store={store}>
    <Navigation />
  </Provider>
)

AppRegistry.registerComponent('Empty', () => Empty)
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') })
