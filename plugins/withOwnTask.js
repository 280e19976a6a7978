const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/**
 * Up to Android 10 an application that names this one's task as its own could put its screens, such as a login, in front
 * of ours. A task without a name can't be joined.
 */
module.exports = config =>
  withAndroidManifest(config, config => {
    AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:taskAffinity'] = ''
    return config
  })
