const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** A phone set to Arabic or Hebrew would mirror the application, whose languages are all read from the left. */
module.exports = config =>
  withAndroidManifest(config, config => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults)
    $['android:supportsRtl'] = 'false'
    // A library that says the opposite would end the build.
    $['tools:replace'] = [$['tools:replace'], 'android:supportsRtl'].filter(Boolean).join()
    return config
  })
