/** Without the setting the page asks the server that it came from. */
export const remoteConfigAddress: string | undefined = process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL || '/remote-config'
