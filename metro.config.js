const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are written into the code as it is translated, so each set of them needs translations of its own.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort()
config.cacheVersion = JSON.stringify(settings)

// A module runs when it is first needed, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

module.exports = config
