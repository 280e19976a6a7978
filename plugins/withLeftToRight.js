const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** A phone set to Arabic or Hebrew would mirror the application, whose languages are all read from the left. */
module.exports = config =>
  withAndroidManifest(config, config => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults).$['android:supportsRtl'] = 'false'
    return config
  })
