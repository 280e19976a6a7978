/** In units of the reference screen: the scaling `StyleSheet` or `scale` stretches them to the device. */
export const spacings = { xxxs: 2, xxs: 4, xs: 8, sm: 16, md: 24, lg: 32, xl: 40, xxl: 48, xxxl: 56 } as const

export type Spacing = keyof typeof spacings
