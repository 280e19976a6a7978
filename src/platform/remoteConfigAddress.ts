export const remoteConfigAddress: string | undefined = process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL
