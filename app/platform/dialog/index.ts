import { Alert } from 'react-native'
import { once } from './once'

// Android keeps one alert and drops the older; those wait here until the newer one is answered.
const beneath: (() => void)[] = []

export const showDialog = once((title, message, buttons) => {
  const show = () =>
    Alert.alert(
      title,
      message,
      buttons.map(({ text, onPress }) => ({
        text,
        onPress() {
          beneath.pop()?.()
          onPress?.()
        },
      })),
      { cancelable: false, onDismiss: () => beneath.push(show) },
    )
  show()
})
