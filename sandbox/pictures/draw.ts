// Draws the pictures of this folder anew: node sandbox/pictures/draw.ts. They are set in Inter where it is installed.
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { launchOptions } from '../../scripts/chromium.ts'

/**
 * Some drawings repeat these two numbers as literals: `hill` ends its curve at x 390 and closes
 * the shape at V844. Changing them here resizes the canvas but leaves that art as it is.
 */
const WIDTH = 390
const HEIGHT = 844
const [night, deep, blue, sky, mist] = ['#00305a', '#005295', '#0071ce', '#7cb5e3', '#e1ecf5']

/**
 * The strings are joined with nothing between them because an array placed straight in a template
 * would bring commas into the markup. A count of 0 gives an empty string, which `plastic` relies
 * on to leave out the digits.
 */
const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/**
 * The end point is a fraction of the box of whatever shape is filled, and the start is its top
 * left corner. A slant of 0 therefore runs straight down, and 1 runs from corner to corner. Shapes
 * find the gradient by its id, so an id must not be used twice on one page.
 */
const gradient = (id: string, from: string, to: string, slant = 0) =>
  `<linearGradient id="${id}" x2="${slant}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/**
 * A positive lean lifts the left part of the ridge and lowers the right, and a negative one does
 * the reverse. `hill(372, 70, …)` starts at y 372, pulls towards 302 and then 442, and leaves the
 * right edge near 349. The path then closes along the bottom, so a later hill covers an earlier
 * one.
 */
const hill = (y: number, lean: number, fill: string) =>
  `<path d="M0 ${y} C130 ${y - lean} 240 ${y + lean} 390 ${y - lean / 3} V844 H0Z" fill="${fill}"/>`

/**
 * `top` is the peak of the curve, not the place where the straight sides end. `arch(145, 270, 100,
 * 480)` has sides that rise to y 320 and a half circle of radius 50 that reaches 270.
 */
const arch = (x: number, top: number, width: number, bottom: number) =>
  `M${x} ${bottom} V${top + width / 2} a${width / 2} ${width / 2} 0 0 1 ${width} 0 V${bottom}Z`

/**
 * Everything is drawn around the origin, so a rotation in `place` turns the card about its own
 * middle. The digits stand in fours: dots lie 9 apart, with 10 more after each fourth, so dot 3 is
 * at -64 and dot 4 at -45. The three arcs grow from 14 to 30 high but share the middle line y -41.
 */
const card = (place: string, fill: string, ink: string, digits = 12) => `
  <g transform="${place}">
    <rect x="-118" y="-74" width="236" height="148" rx="16" fill="${fill}" filter="url(#shadow)"/>
    <rect x="-94" y="-22" width="34" height="26" rx="6" fill="${ink}" opacity=".85"/>
    ${repeat(3, i => `<path d="M${78 + i * 7} ${-48 - i * 4} q${5 + i * 3} ${7 + i * 4} 0 ${14 + i * 8}" fill="none" stroke="${ink}" stroke-width="2.5" stroke-linecap="round"/>`)}
    ${repeat(digits, i => `<circle cx="${-91 + i * 9 + Math.floor(i / 4) * 10}" cy="44" r="2.5" fill="${ink}"/>`)}
  </g>`

/**
 * Each key besides `art` is taken for a language by the loop that saves the posters, so any other
 * key added here would become a picture too. The art borrows `pearl`, `glass` and `shadow` from
 * `poster` and can't be drawn without them. Its shapes are computed to line up: the five nested
 * arches all centre on x 195, and the last bar of `growth`, from x 298 to 348 with its top at 206,
 * stands right under the ball at 323, whose lower edge is at 193.
 */
const pictures = {
  dawn: {
    PT: ['O seu banco,', 'sempre por perto', 'Saldos e movimentos num só toque.'],
    EN: ['Your bank,', 'always at hand', 'Balances and movements, one touch away.'],
    art: `${gradient('dawn', blue, mist)}<rect width="390" height="480" fill="url(#dawn)"/>
      ${repeat(4, i => `<circle cx="250" cy="318" r="${100 + i * 44}" fill="#fff" opacity=".07"/>`)}
      <circle cx="250" cy="318" r="68" fill="#fff"/>
      ${gradient('far', sky, blue)}${gradient('mid', '#3d94da', deep)}${gradient('near', blue, night)}${gradient('front', deep, night)}
      ${hill(372, 70, 'url(#far)')}${hill(408, -64, 'url(#mid)')}${hill(470, 60, 'url(#near)')}${hill(508, -44, 'url(#front)')}`,
  },
  ripples: {
    PT: ['Pague e transfira', 'em segundos', 'Onde estiver, a qualquer hora do dia.'],
    EN: ['Pay and transfer', 'in seconds', 'Wherever you are, at any time of day.'],
    art: `${repeat(9, i => `<circle cx="112" cy="392" r="${58 + i * 26}" fill="none" stroke="#fff" opacity="${0.3 - i * 0.036}"/>`)}
      ${repeat(3, i => `<circle cx="268" cy="232" r="${92 + i * 34}" fill="#fff" opacity=".06"/>`)}
      <path d="M112 392 C112 290 170 232 268 232" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-dasharray="0 12"/>
      <circle cx="112" cy="392" r="36" fill="url(#glass)" filter="url(#shadow)"/>
      <circle cx="268" cy="232" r="62" fill="url(#pearl)" filter="url(#shadow)"/>`,
  },
  arches: {
    PT: ['Seguro', 'a cada passo', 'Só entra e só confirma quem tem a chave.'],
    EN: ['Safe', 'at every step', 'Only you get in, and only you confirm.'],
    art: `${repeat(5, i => `<path d="${arch(25 + i * 24, 120 + i * 30, 340 - i * 48, 480)}" fill="${mist}" opacity="${0.07 + i * 0.045}"/>`)}
      <path d="${arch(145, 270, 100, 480)}" fill="url(#pearl)"/>
      ${gradient('light', '#ffffff66', '#ffffff00')}<path d="M145 480 H245 L330 570 H60Z" fill="url(#light)"/>
      <circle cx="195" cy="364" r="11" fill="${deep}"/><path d="M191 368 h8 l3 28 h-14Z" fill="${deep}"/>`,
  },
  growth: {
    PT: ['Veja os seus', 'planos a crescer', 'Crie um objetivo e poupe ao seu ritmo.'],
    EN: ['Watch your', 'plans grow', 'Set a goal and save at your own pace.'],
    art: `${gradient('bar', '#ffffff', '#7cb5e300')}
      ${repeat(3, i => `<circle cx="323" cy="168" r="${50 + i * 38}" fill="#fff" opacity=".06"/>`)}
      ${repeat(5, i => `<path d="${arch(42 + i * 64, 430 - i * 30 - i * i * 6.5, 50, 530)}" fill="url(#bar)" opacity="${0.35 + i * 0.15}"/>`)}
      <circle cx="323" cy="168" r="25" fill="url(#pearl)" filter="url(#shadow)"/>`,
  },
  cards: {
    PT: ['Um cartão', 'à sua medida', 'Peça-o na aplicação, sem ir ao balcão.'],
    EN: ['A card', 'that suits you', 'Order it in the app, with no trip to a branch.'],
    art: `${repeat(3, i => `<circle cx="195" cy="320" r="${130 + i * 42}" fill="#fff" opacity=".05"/>`)}
      ${card('translate(218 262) rotate(12)', 'url(#glass)', '#fff')}${card('translate(178 366) rotate(-10)', 'url(#pearl)', blue)}`,
  },
}

// The words keep clear of the top and the bottom, which a shorter screen cuts off.
const poster = (art: string, [first, second, line]: string[]) => `
  <body style="margin:0"><svg width="${WIDTH}" height="${HEIGHT}" style="display:block" font-family="Inter, sans-serif">
    ${gradient('ground', blue, night, 0.25)}${gradient('pearl', '#fff', mist, 1)}${gradient('glass', sky, blue, 1)}
    <filter id="shadow" x="-100%" y="-100%" width="300%" height="300%">
      <feDropShadow dy="14" stdDeviation="14" flood-color="${night}" flood-opacity=".4"/>
    </filter>
    <rect width="100%" height="100%" fill="url(#ground)"/>
    ${art}
    <g fill="#fff" font-size="33" font-weight="600" letter-spacing="-.8">
      <text x="40" y="608">${first}</text><text x="40" y="648">${second}</text>
    </g>
    <text x="40" y="684" fill="${mist}" opacity=".85" font-size="14.5">${line}</text>
  </svg></body>`

/**
 * This must come first in a flag, because SVG paints in document order and it covers the whole 36
 * by 24 area.
 */
const field = (fill: string) => `<rect width="36" height="24" fill="${fill}"/>`
/**
 * No fill is set, which does no harm as long as the paths are straight lines that enclose no area.
 */
const stroke = (path: string, ink: string, width: number) =>
  `<path d="${path}" stroke="${ink}" stroke-width="${width}"/>`
const [nordicCross, cross, saltire] = ['M13 0V24M0 12H36', 'M18 0V24M0 12H36', 'M0 0L36 24M36 0L0 24']

/**
 * The keys become file names. Within a flag the order of the strokes matters: a wide white cross
 * goes down first and a narrower red one over it, which leaves white edges. The stars of `EUR` are
 * one circle turned about the centre (18, 12) in steps of 30 degrees. The seven stripes of `USD`
 * are 1.85 wide and 3.69 apart, so the last, centred on 23.06, ends just within the height of 24.
 */
const flags = {
  EUR:
    field('#039') +
    repeat(12, i => `<circle cx="18" cy="4.5" r="1.1" fill="#fc0" transform="rotate(${i * 30} 18 12)"/>`),
  USD: `${field('#fff')}${repeat(7, i => stroke(`M0 ${0.92 + i * 3.69}H36`, '#b22234', 1.85))}
    <rect width="16" height="12.9" fill="#3c3b6e"/>
    ${repeat(20, i => `<circle cx="${2 + (i % 5) * 3}" cy="${2 + Math.floor(i / 5) * 3}" r=".6" fill="#fff"/>`)}`,
  GBP:
    field('#012169') +
    stroke(saltire, '#fff', 4.5) +
    stroke(saltire, '#c8102e', 1.6) +
    stroke(cross, '#fff', 7.5) +
    stroke(cross, '#c8102e', 4.5),
  CHF: field('#da291c') + stroke('M18 5V19M11 12H25', '#fff', 4.4),
  BRL: `${field('#009c3b')}<path d="M3 12L18 2.5 33 12 18 21.5Z" fill="#ffdf00"/><circle cx="18" cy="12" r="5.5" fill="#002776"/>${stroke('M12.7 10.6L23.3 13.4', '#fff', 1)}`,
  DKK: field('#c8102e') + stroke(nordicCross, '#fff', 3.5),
  SEK: field('#006aa7') + stroke(nordicCross, '#fecc00', 4.5),
  NOK: field('#ba0c2f') + stroke(nordicCross, '#fff', 6) + stroke(nordicCross, '#00205b', 3),
  PLN: field('#f4f4f4') + stroke('M0 18H36', '#dc143c', 12),
}

// By the card's component: its ground, from corner to corner, and its ink.
const plastics = {
  default: ['#8a97a5', '#4d5966', '#fff'],
  DEB_CLASSIC: [sky, deep, '#fff'],
  CRED_GOLD: ['#ecd391', '#b08a36', '#4a3608'],
  CRED_BUSINESS: ['#44505e', '#12181f', mist],
  PRE_TRAVEL: ['#4cc9b0', '#0b7a75', '#fff'],
} as const

// Without a number: the application prints the card's own over the picture.
const plastic = ([from, to, ink]: readonly [string, string, string]) => `
  <svg width="118" height="75" viewBox="-118 -75 236 150" style="display:block" font-family="Inter, sans-serif">
    ${gradient('plastic', from, to, 1)}<rect x="-118" y="-75" width="236" height="150" fill="url(#plastic)"/>
    ${card('', 'none', ink, 0)}
    <text x="-94" y="-40" fill="${ink}" font-size="21" font-weight="600">morv</text>
  </svg>`

const browser = await chromium.launch(launchOptions)
/**
 * All the pictures share this page, so each step has to be awaited before the next replaces its
 * content. The scale of 3 multiplies the pixels: a poster comes out at 1170 by 2532, a flag at 108
 * by 72.
 */
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT }, deviceScaleFactor: 3 })
// Taking `art` out leaves the languages alone in `words`, so a third language needs no change
// here.
for (const [name, { art, ...words }] of Object.entries(pictures)) {
  for (const [language, lines] of Object.entries(words)) {
    await page.setContent(poster(art, lines))
    await page.screenshot({ path: join(import.meta.dirname, `${name}.${language.toLowerCase()}.jpg`), quality: 88 })
  }
}
for (const name of ['growth', 'cards', 'arches'] as const) {
  await page.setContent(poster(pictures[name].art, pictures[name].EN))
  // This band spans y 190 to 438, well above the words, whose first baseline is at 608. The
  // cut-out holds no text, so the choice of English above makes no difference.
  const clip = { x: 0, y: 190, width: WIDTH, height: 248 }
  await page.screenshot({ path: join(import.meta.dirname, `news/${name}.jpg`), quality: 80, clip })
}
for (const [currency, art] of Object.entries(flags)) {
  await page.setContent(`<svg width="36" height="24" style="display:block">${art}</svg>`)
  // The shot is taken of the element rather than of the page, since this markup keeps the body's
  // default margin, which `poster` sets to 0.
  await page.locator('svg').screenshot({ path: join(import.meta.dirname, `flags/${currency}.png`) })
}
for (const [component, colors] of Object.entries(plastics)) {
  await page.setContent(plastic(colors))
  await page.locator('svg').screenshot({ path: join(import.meta.dirname, `cards/${component}.jpg`), quality: 88 })
}
// The browser runs as a process of its own, and left open it would keep this script from ending.
await browser.close()
