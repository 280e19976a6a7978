/**
 * Adds one line to Android's main application and one to iOS's app delegate, so that neither keeps
 * replies in an HTTP cache.
 */
const { withAppDelegate, withMainApplication } = require('expo/config-plugins')

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider'

const insertAfter = (anchor, line) => config => {
  const { contents, path } = config.modResults
  // A project that already has the line is left alone, so a second run doesn't add it twice.
  if (contents.includes(line)) return config
  if (!anchor.test(contents)) throw new Error(`The HTTP cache can't be turned off: ${path} has changed its shape`)
  // `$&` puts the matched anchor back. The line itself must hold no `$` pattern.
  config.modResults.contents = contents.replace(anchor, `$&\n    ${line}`)
  return config
}

/** Both systems would keep the bank's replies on disk, balances and movements included. */
module.exports = config => {
  const android = `${provider}.setOkHttpClientFactory { ${provider}.createClientBuilder().build() }`
  const ios = 'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)'
  return withAppDelegate(
    withMainApplication(config, insertAfter(/super\.onCreate\(\)/, android)),
    insertAfter(/didFinishLaunchingWithOptions[^{]*\{/, ios),
  )
}
