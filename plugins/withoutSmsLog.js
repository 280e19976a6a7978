const { readFileSync, rmSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

/** The SMS library writes each message, one-time code included, to the system's log. It is built without that line. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    config => {
      const library = dirname(require.resolve('react-native-otp-verify/package.json'))
      const file = join(library, 'android/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java')
      const source = readFileSync(file, 'utf8').replace('Log.d("SMS", "" + message);', '')
      if (/Log\.\w+\(.*\bmessage\b/.test(source)) throw new Error(`${file} still logs the message`)
      // The file may be a link into a package manager's store.
      rmSync(file)
      writeFileSync(file, source)
      return config
    },
  ])
