import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins'

/**
 * The app draws on white: Android's dark mode stays out, clock and battery are dark, and the start shows no placeholder
 * picture.
 */
const withLightTheme: ConfigPlugin = config =>
  withAndroidStyles(config, file => {
    for (const style of file.modResults.resources.style ?? []) {
      if (style.$.name === 'AppTheme') style.$.parent = 'Theme.AppCompat.Light.NoActionBar'
      if (style.$.name !== 'Theme.App.SplashScreen') continue
      style.item = [{ $: { name: 'android:windowBackground' }, _: '@color/activityBackground' }]
    }
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:windowLightStatusBar',
      value: 'true',
    })
    return file
  })

export default withLightTheme
