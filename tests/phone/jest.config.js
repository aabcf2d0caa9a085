const unitTests = require('../../jest.config')

/** The phone's own files run, not the browser's: Android's, or an iPhone's with PHONE=ios. */
const preset = require(`jest-expo/${process.env.PHONE || 'android'}/jest-preset`)
const scripts = '\\.[jt]sx?$'
const [translator, options] = preset.transform[scripts]
/** As in the app that ships, React's compiler has its say. */
const caller = { ...options.caller, supportsReactCompiler: true }

// Android draws no map without one.
process.env.EXPO_PUBLIC_GOOGLE_API_KEY = 'key'

module.exports = {
  ...preset,
  rootDir: '../..',
  testMatch: ['<rootDir>/tests/phone/*.test.tsx'],
  // Only ends a test that hangs: all screens one after another take their time on a busy machine.
  testTimeout: 600_000,
  // The app goes on until its process ends.
  forceExit: true,
  transform: { ...preset.transform, [scripts]: [translator, { ...options, caller, presets: ['babel-preset-expo'] }] },
  transformIgnorePatterns: unitTests.transformIgnorePatterns,
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup', './tests/phone/nativeSide.ts'],
}
