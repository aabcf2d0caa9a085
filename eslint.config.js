const expo = require('eslint-config-expo/flat')
const { defineConfig } = require('eslint/config')

const instead = (name, importNames, message) => ({ name, importNames, message })
const library = {
  text: instead(
    'react-native',
    ['Text', 'TextInput', 'TouchableOpacity'],
    'Take KVText, KVTextInput or KVTouchable of ui/: they scale and carry test ids.',
  ),
  dialog: instead(
    'react-native',
    ['Alert'],
    'Take showAlert of state/alerts: it waits for the screen and works in a browser too.',
  ),
  phone: instead(
    'react-native',
    ['Platform', 'Share', 'Linking', 'Keyboard', 'RefreshControl'],
    'Ask the facility in app/platform/: it has a browser side.',
  ),
  navigation: instead(
    '@react-navigation/native',
    ['useNavigation'],
    "Take useNavigation of app/stack: the library's navigate pushes where this app returns to an open route.",
  ),
}
const forbid = (...paths) => ({ 'no-restricted-imports': ['error', { paths }] })

module.exports = defineConfig([
  expo,
  { ignores: ['dist/', 'android/', 'ios/', '.expo/', '**/*.json'] },
  {
    files: ['**/*.js', '**/*.mjs'],
    languageOptions: {
      globals: { __dirname: 'readonly', console: 'readonly', process: 'readonly', Buffer: 'readonly' },
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { kelvora: { rules: { rooms: require('./lint/rooms'), clock: require('./lint/clock') } } },
    rules: {
      'kelvora/rooms': 'error',
      // React's compiler leaves out what it can't read, without a word.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
      'react-hooks/unsupported-syntax': 'error',
      'import/no-unresolved': 'off', // the compiler tells, for phone and browser both
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/ban-ts-comment': 'error',
      'react/no-unescaped-entities': 'off',
      // A code table and the type of its values share a name.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-empty-object-type': 'off',
      // Libraries, then rooms, then neighbours. `npx eslint --fix` sorts them.
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', 'parent', ['sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'no-restricted-globals': [
        'error',
        { name: 'fetch', message: 'Call an operation of api/client, so that time-out and failures are treated alike.' },
      ],
      ...forbid(library.text, library.dialog, library.phone, library.navigation),
    },
  },
  {
    files: ['screens/**', 'ui/**', 'src/**', 'app/rules/**'],
    ignores: ['**/*.test.*', 'app/rules/moments.ts'],
    rules: { 'kelvora/clock': 'error' },
  },
  { files: ['ui/**', 'src/**'], rules: forbid(library.dialog, library.phone, library.navigation) },
  { files: ['app/navigation/**', 'app/stack/**'], rules: forbid(library.dialog, library.phone) },
  {
    files: ['**/*.tsx'],
    ignores: ['**/*.web.tsx'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXOpeningElement[name.name=/^(ScrollView|FlatList)$/]:not(:has(> JSXAttribute[name.name="keyboardShouldPersistTaps"]))',
          message:
            'Write keyboardShouldPersistTaps="handled": while the keyboard is up, the first touch within would only close it.',
        },
      ],
    },
  },
  // A Playwright fixture hands its value to `use`, which is no hook.
  { files: ['tests/**'], rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' } },
  {
    files: ['app/platform/**', 'api/**', 'dev/**', 'tests/**'],
    rules: { 'no-restricted-imports': 'off', 'no-restricted-globals': 'off' },
  },
])
