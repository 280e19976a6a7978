// Expo reads this before every build and every start, whichever way they are asked for.
module.exports = ({ config }) => {
  if (!/^[0-9a-f]{64}$/i.test(process.env.EXPO_PUBLIC_STORAGE_KEY ?? '')) {
    throw new Error(
      'EXPO_PUBLIC_STORAGE_KEY must be set to 64 hexadecimal digits: it encrypts what is stored on the device.\n' +
        'Where there is none, "npm run setup" writes a random one to .env.local.',
    )
  }
  // Without any key Android ends the application when a map opens; with a wrong one the map is only blank.
  const androidGoogleMapsApiKey = process.env.ANDROID_MAP_KEY || 'unset'
  return {
    ...config,
    // A phone in a third language reads why it is asked for something in the language of the application.
    ios: { ...config.ios, infoPlist: { ...config.ios.infoPlist, ...config.locales.pt.ios } },
    plugins: [...config.plugins, ['react-native-maps', { androidGoogleMapsApiKey }]],
  }
}
