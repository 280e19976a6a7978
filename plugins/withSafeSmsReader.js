const { readFileSync, rmSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

const java = 'src/main/java/com/faizal/OtpVerify'

const changes = [
  // It would compile against an Android of its own, older than the one that the libraries beside it ask for.
  { file: 'build.gradle', from: /'OtpVerify_(\w+SdkVersion)'/g, to: "'$1'", fault: /OtpVerify_\w+SdkVersion/ },
  // It would write each message, one-time code included, to the system's log.
  {
    file: `${java}/OtpBroadcastReceiver.java`,
    from: 'Log.d("SMS", "" + message);',
    to: '',
    fault: /Log\.\w+\(.*\bmessage\b/,
  },
  // Up to Android 12 it would take messages from any application. Only the system's sender holds this permission.
  {
    file: `${java}/OtpVerifyModule.java`,
    from: /(new IntentFilter\(\S+\))(\s*\);)/,
    to: '$1, SmsRetriever.SEND_PERMISSION, null$2',
    fault: /registerReceiver\((?=[^;]*IntentFilter)(?![^;]*SEND_PERMISSION)/,
  },
]

/** Changes the library that reads one-time codes before it is built. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    config => {
      const library = dirname(require.resolve('react-native-otp-verify/package.json'))
      for (const { file, from, to, fault } of changes) {
        const path = join(library, 'android', file)
        const source = readFileSync(path, 'utf8').replace(from, to)
        if (fault.test(source)) throw new Error(`${path} has changed its shape, and needs another change`)
        // The file may be a link into a package manager's store.
        rmSync(path)
        writeFileSync(path, source)
      }
      return config
    },
  ])
