const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A module runs when it is first used, not when it is imported, so that the start runs only what it needs.
// One that is imported for its effect alone is written `import './module'`, which stays in its place.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
// Expo's live bindings would exempt every default import from that, which is the whole kit. React Native has none.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false'

config.resolver.resolveRequest = (context, name, platform) => {
  // axios sends by XMLHttpRequest wherever there is one, but would try out its adapter for `fetch` at every start.
  if (name === './fetch.js' && /axios.lib.adapters/.test(context.originModulePath)) return { type: 'empty' }
  // Metro takes Redux Toolkit's `export … from 'immer'` for a `require`, which would bring a second copy of it.
  return context.resolveRequest(name === 'immer' ? { ...context, isESMImport: true } : context, name, platform)
}

module.exports = config
