// These packages ship modules that must be translated first; without the list the first import of redux fails.
const translated = [
  '.*react-native.*',
  '@react-native.*',
  'expo.*',
  '@expo.*',
  '@react-navigation',
  'react-redux',
  'redux.*',
  '@redux-saga',
  'immer',
]

// The marketplace, which some tests run, and the app go by Hong Kong's time.
process.env.TZ = 'Asia/Hong_Kong'
// The settings of a terminal are meant for phones.
for (const name in process.env) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name]

module.exports = {
  preset: 'jest-expo',
  // Only ends a test that hangs: the first of a file also loads its modules, which takes long on a busy machine.
  testTimeout: 60_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/tests/', '<rootDir>/dist/'],
  transformIgnorePatterns: [`node_modules/(?!(${translated.join('|')})(/|$))`],
}
