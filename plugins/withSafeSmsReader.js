const { readFileSync, rmSync, writeFileSync } = require('node:fs')
const { dirname, join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

const changes = [
  // It would write each message, one-time code included, to the system's log.
  {
    file: 'OtpBroadcastReceiver.java',
    from: 'Log.d("SMS", "" + message);',
    to: '',
    unsafe: /Log\.\w+\(.*\bmessage\b/,
  },
  // Up to Android 12 it would take messages from any application. Only the system's sender holds this permission.
  {
    file: 'OtpVerifyModule.java',
    from: /(new IntentFilter\(\S+\))(\s*\);)/,
    to: '$1, SmsRetriever.SEND_PERMISSION, null$2',
    unsafe: /registerReceiver\((?=[^;]*IntentFilter)(?![^;]*SEND_PERMISSION)/,
  },
]

/** Changes what the library that reads one-time codes does, before it is built. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    config => {
      const library = dirname(require.resolve('react-native-otp-verify/package.json'))
      for (const { file, from, to, unsafe } of changes) {
        const path = join(library, 'android/src/main/java/com/faizal/OtpVerify', file)
        const source = readFileSync(path, 'utf8').replace(from, to)
        if (unsafe.test(source)) throw new Error(`${path} is not safe, and has changed its shape`)
        // The file may be a link into a package manager's store.
        rmSync(path)
        writeFileSync(path, source)
      }
      return config
    },
  ])
