const leastContrast = 4.5

const numbersOf = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number)
const channelsOf = (color: string) => numbersOf(color).slice(0, 3)

function luminance(channels: number[]) {
  const [r = 0, g = 0, b = 0] = channels
    .map(channel => channel / 255)
    .map(share => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4))
  return 0.2126 * r + 0.7152 * g + 0.0722 * b
}

/**
 * `ink`, deepened just as far as a text needs to be read on the light `ground` (WCAG AA). Both are opaque colours of
 * the theme. A bank's own tints often lie too close together for that.
 */
export function legible(ink: string, ground: string) {
  const brightest = (luminance(channelsOf(ground)) + 0.05) / leastContrast - 0.05
  let channels = channelsOf(ink)
  while (luminance(channels) > Math.max(0, brightest)) channels = channels.map(channel => Math.floor(channel * 0.98))
  return `rgba(${channels.join(',')},1)`
}

/** The opaque colour that a translucent `ink` shows on white. */
export function onWhite(ink: string) {
  const [, , , alpha = 1] = numbersOf(ink)
  return `rgba(${channelsOf(ink).map(channel => Math.round(255 - (255 - channel) * alpha))},1)`
}

/** From 1 for colours that are equally bright, to 21 for black and white. */
export function contrastRatio(a: string, b: string) {
  const ratio = (luminance(channelsOf(a)) + 0.05) / (luminance(channelsOf(b)) + 0.05)
  return Math.max(ratio, 1 / ratio)
}
