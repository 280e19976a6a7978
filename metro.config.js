const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A module runs when it is first used, not when it is imported, so that the start runs only what it needs.
// One that is imported for its effect alone is written `import './module'`, which stays in its place.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

module.exports = config
