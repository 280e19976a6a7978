/*
 * Generates the Android and iOS projects from the application's configuration into a scratch
 * folder, then checks by pattern that the generated files hold the settings the application relies
 * on. The `before` hook generates once, and the tests after it only read files. Three checks read
 * the SMS library's own sources in node_modules instead, so the packages must be installed first.
 */
import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { cpSync, readFileSync, rmSync } from 'node:fs'
import { before, test } from 'node:test'
import { EXPO } from './expo.ts'

// Not in android/ and ios/, where a developer may have a build.
const FOLDER = 'dist/native'
const smsLibrary = 'node_modules/react-native-otp-verify/android'

// The old output goes first, or a file left by an earlier run could let a test pass.
before(() => {
  rmSync(FOLDER, { recursive: true, force: true })
  for (const part of ['app.json', 'app.config.js', 'package.json', 'plugins', 'assets']) {
    cpSync(part, `${FOLDER}/${part}`, { recursive: true })
  }
  const settings = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_STORAGE_KEY: '0'.repeat(64) }
  // A prebuild that ends with an error throws here, so the tests fail instead of reading half a
  // project.
  execFileSync(process.execPath, [EXPO, 'prebuild', FOLDER, '--no-install'], { env: { ...process.env, ...settings } })
})

const android = `${FOLDER}/android/app/src/main/java/com/example/zelbomobile/MainApplication.kt`
const ios = `${FOLDER}/ios/zelbomobile/AppDelegate.swift`
const manifest = `${FOLDER}/android/app/src/main/AndroidManifest.xml`
const infoPlist = `${FOLDER}/ios/zelbomobile/Info.plist`
const permissionTexts = (language: string) => `${FOLDER}/ios/zelbomobile/Supporting/${language}.lproj/InfoPlist.strings`
const entitlements = `${FOLDER}/ios/zelbomobile/zelbomobile.entitlements`
const smsBuild = `${smsLibrary}/build.gradle`
const smsReceiver = `${smsLibrary}/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java`
const smsModule = `${smsLibrary}/src/main/java/com/faizal/OtpVerify/OtpVerifyModule.java`

// With the `s` flag a dot also crosses line ends, so `^(?!.*x)` means that x stands nowhere in the
// file. The pattern for iOS has no such flag: URLCache and its zero disk capacity must share a
// line.
for (const [name, file, content] of [
  ['Android sends an order once', android, /createClientBuilder\(\).*isOneShot\(\) = true.*loadReactNative/s],
  ['iOS keeps no replies', ios, /didFinishLaunching[^{]*\{[^}]*URLCache.*diskCapacity: 0/],
  ['no SMS is logged', smsReceiver, /^(?!.*Log\.\w+\([^;]*\bmessage\b)/s],
  ['on old and new phones an SMS comes from the system', smsModule, /(SEND_PERMISSION.*){2}/s],
  ['the SMS library is built for the same Android', smsBuild, /compileSdkVersion \w+\('compileSdkVersion'/],
  ['no language mirrors the application', manifest, /supportsRtl="false"/],
  ['no other application joins the task', manifest, /<activity[^>]*\.MainActivity"[^>]*taskAffinity=""/],
  ['a notification has its icon', manifest, /default_notification_icon/],
  ['iOS asks for no push service', entitlements, /^(?!.*aps-environment)/s],
] as const) {
  test(name, () => assert.match(readFileSync(file, 'utf8'), content))
}

test('an iPhone says in each language why it asks, also before it saves a picture', () => {
  // Without a match the set is empty, which the check for the photo library key then reports.
  const reasons = (file: string) => new Set(readFileSync(file, 'utf8').match(/NS\w+UsageDescription/g))
  const asked = reasons(infoPlist)
  assert(asked.has('NSPhotoLibraryAddUsageDescription'))
  for (const language of ['pt', 'en']) assert.deepEqual(reasons(permissionTexts(language)), asked)
})
