import { type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

/** The app draws on white: Android's dark mode stays out, and the start shows no placeholder picture. */
const withLightTheme: ConfigPlugin = config =>
  withAndroidStyles(config, file => {
    for (const style of file.modResults.resources.style ?? []) {
      if (style.$.name === 'AppTheme') style.$.parent = 'Theme.AppCompat.Light.NoActionBar'
      if (style.$.name !== 'Theme.App.SplashScreen') continue
      style.item = [{ $: { name: 'android:windowBackground' }, _: '@color/activityBackground' }]
    }
    return file
  })

export default withLightTheme
