import type { ExpoConfig } from 'expo/config'
import * as tsx from 'tsx/cjs/api'

const { COLORS }: typeof import('./app/constants/colors') = tsx.require('./app/constants/colors', __filename)
const { GOOGLE_API_KEY, GOOGLE_IOS_CLIENT, WEB_HOSTS }: typeof import('./app/constants/config') = tsx.require(
  './app/constants/config',
  __filename,
)

const id = 'com.brenmoor.kelvora.app'
const schemes = ['kelvoraapp', 'kelvorauatapp']
/** Other apps take links of this scheme too, so Android hands over only those that name this one. */
const sharedScheme = 'app'
/** An iPhone tells only of these whether an app opens them. */
const wallets = ['payme', 'hsbcpaymepay']
const webHosts = WEB_HOSTS.map(address => new URL(address).hostname)
/** Shared items and returns from a payment; all other pages of the web site stay in the browser. */
const linkPaths = [
  { pathPrefix: '/mobile-share' },
  { pathPattern: '.*create_course_.*' },
  { pathPattern: '.*register_class_.*' },
]

/** Registrations with outside services. Without them the app builds and runs, and that service's sign-in fails. */
const facebookId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '0'
const facebookClientToken = process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN || '0'
const googleIosClient = GOOGLE_IOS_CLIENT.split('.')[0] || 'none'
const firebaseFile = process.env.GOOGLE_SERVICES_FILE

/**
 * What an iPhone says when it asks the user for leave, in the phone's own language. Nobody reads the last text, but the App
 * Store refuses an app without it, because the location package could ask for motion data.
 */
const english = {
  NSCameraUsageDescription: 'Kelvora uses the camera to take your pictures and to scan the QR code of a class.',
  NSPhotoLibraryUsageDescription: 'Kelvora opens your photos so that you can choose your pictures.',
  NSPhotoLibraryAddUsageDescription: 'Kelvora keeps the pictures that you take for a course among your photos.',
  NSLocationWhenInUseUsageDescription: 'Kelvora uses your location to find courses near you.',
  NSMotionUsageDescription: "Kelvora doesn't read how you move.",
}
const chinese: typeof english = {
  NSCameraUsageDescription: '用於拍攝相片，以及掃描課堂的 QR Code。',
  NSPhotoLibraryUsageDescription: '讓你從相片圖庫選擇相片。',
  NSPhotoLibraryAddUsageDescription: '把你為課程拍攝的相片存入相片圖庫。',
  NSLocationWhenInUseUsageDescription: '用於尋找你附近的課程。',
  NSMotionUsageDescription: 'Kelvora 不會讀取你的動作資料。',
}

const config: ExpoConfig = {
  name: 'Kelvora',
  slug: 'kelvora',
  version: '1.0.0',
  scheme: schemes,
  orientation: 'portrait',
  // Spares drawing what hasn't changed.
  experiments: { reactCompiler: true },
  icon: './src/images/app_icon.png',
  primaryColor: COLORS.ORANGE,
  locales: { en: { ios: english }, 'zh-Hant': { ios: chinese } },
  android: {
    package: id,
    backgroundColor: COLORS.WHITE,
    googleServicesFile: firebaseFile,
    adaptiveIcon: { foregroundImage: './src/images/app_icon_foreground.png', backgroundColor: COLORS.ORANGE },
    // Packages ask for these. The system's picker brings pictures, a rough position will do, and nobody is tracked.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: webHosts.flatMap(host => linkPaths.map(path => ({ scheme: 'https', host, ...path }))),
      },
      { action: 'VIEW', category: ['BROWSABLE', 'DEFAULT'], data: { scheme: sharedScheme, host: id } },
    ],
  },
  ios: {
    bundleIdentifier: id,
    scheme: sharedScheme,
    usesAppleSignIn: true,
    // Spares a question at each upload: the app's own code encrypts nothing but its connections.
    config: { usesNonExemptEncryption: false },
    userInterfaceStyle: 'light',
    associatedDomains: webHosts.map(host => `applinks:${host}`),
    infoPlist: { ...english, LSApplicationQueriesSchemes: [...schemes, sharedScheme, ...wallets] },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/images/app_icon.png' },
  plugins: [
    './plugins/withLaunchProperties',
    './plugins/withLightTheme',
    './plugins/withBuildMemory',
    // The server decides which wallet app a payment opens, so the phone must tell for any address.
    [
      'expo-build-properties',
      {
        android: { manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: '*', host: '*' } }] } },
        // What Xcode 27 builds doesn't start without it.
        ios: { enableSceneSupport: true },
      },
    ],
    [
      'expo-notifications',
      { icon: './src/images/notification_icon.png', color: COLORS.ORANGE, defaultChannel: 'default' },
    ],
    ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-apple-authentication',
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_API_KEY }],
    ['@stripe/stripe-react-native', { merchantIdentifier: [], enableGooglePay: false }],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: `com.googleusercontent.apps.${googleIosClient}` }],
    [
      'react-native-fbsdk-next',
      {
        appID: facebookId,
        clientToken: facebookClientToken,
        displayName: 'Kelvora',
        scheme: `fb${facebookId}`,
        isAutoInitEnabled: true,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
        iosUserTrackingPermission: false,
      },
    ],
  ],
}

export default config
