// Draws the profile pictures that the setup offers anew: node scripts/drawDefaultPictures.ts
import { writeFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import { launchOptions } from './chromium.ts'

const SIDE = 384

const ground = (top: string, bottom: string) => `
  <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
  <rect width="100" height="100" fill="url(#sky)"/>`

const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`
const slope = (y: number, lean: number, fill: string) =>
  shape(`M0 ${y} C32 ${y - lean} 62 ${y + lean} 100 ${y - lean / 3} V100 H0Z`, fill)
const leaf = (y: number, angle: number, size: number, fill: string) =>
  `<path d="M0 0 C-11 -9 -9 -23 0 -30 C9 -23 11 -9 0 0Z" fill="${fill}" transform="translate(50 ${y}) rotate(${angle}) scale(${size})"/>`

const pictures = {
  dunes: [
    ground('#ffe3b3', '#ff9a76'),
    disc(58, 46, 24, '#ffffff30'),
    disc(58, 46, 15, '#fff8ec'),
    slope(60, 16, '#f0805c'),
    slope(68, -18, '#cf5a50'),
    slope(84, 16, '#8f3b4d'),
  ],
  sailing: [
    ground('#9fd3f5', '#f0f9ff'),
    disc(74, 30, 7, '#fff'),
    shape('M51 20 Q68 40 71 60 H51Z', '#fff'),
    shape('M48 29 V60 H29 Q41 47 48 29Z', '#ff7d66'),
    slope(68, -7, '#4aa3e3'),
    shape('M27 63 H74 L65 74 H35Z', '#12365e'),
    slope(73, 8, '#1b78c9'),
    slope(84, -9, '#0d589f'),
  ],
  peaks: [
    ground('#232a66', '#9a7fd1'),
    disc(69, 27, 7, '#fff4d6'),
    ...[22, 34, 51, 84].map((x, index) => disc(x, [36, 19, 13, 43][index] ?? 0, 0.8, '#fff')),
    shape('M40 84 L73 48 L108 86Z', '#5d56a8'),
    shape('M-6 88 L40 36 L86 88Z', '#433f8f'),
    shape('M40 36 L53 50.7 L46 48.5 L41 55 L35 48.5 L27 50.7Z', '#f1ecff'),
    slope(80, 10, '#22235c'),
  ],
  sprig: [
    shape('M0 0 H100 V100 H0Z', '#dcf2e3'),
    disc(50, 50, 36, '#c3e8d0'),
    leaf(76, -58, 1.05, '#1f8a63'),
    leaf(76, 58, 1.05, '#17734f'),
    leaf(58, -48, 0.9, '#47b083'),
    leaf(58, 48, 0.9, '#2f9c70'),
    leaf(44, 0, 0.9, '#5fc296'),
    shape('M49.2 40 H50.8 L51.2 100 H48.8Z', '#115c40'),
  ],
  balloon: [
    ground('#36b5b0', '#d3f3e6'),
    slope(84, 10, '#ffffff70'),
    slope(90, -9, '#fff'),
    shape('M44 63 C14 40 28 17 50 17 C72 17 86 40 56 63Z', '#ff7a59'),
    shape('M46.5 63 C29 40 36 17 50 17 C64 17 71 40 53.5 63Z', '#fff3dc'),
    shape('M48.8 63 C43 40 45 17 50 17 C55 17 57 40 51.2 63Z', '#ffb648'),
    shape('M44.5 63 h.7 l1.6 6 h6.4 l1.6 -6 h.7 l-2.2 13 h-6.6Z', '#5a3a33'),
  ],
}

const browser = await chromium.launch(launchOptions)
const page = await browser.newPage({ viewport: { width: SIDE, height: SIDE } })
const drawn: string[] = []
for (const [name, parts] of Object.entries(pictures)) {
  await page.setContent(
    `<body style="margin:0"><svg viewBox="0 0 100 100" style="display:block">${parts.join('')}</svg>`,
  )
  // Flat colours suit PNG, gradients JPEG.
  const format = name === 'sprig' ? ({ type: 'png' } as const) : ({ type: 'jpeg', quality: 90 } as const)
  drawn.push(`data:image/${format.type};base64,${(await page.screenshot(format)).toString('base64')}`)
}
await browser.close()
writeFileSync(
  new URL('../src/features/access/setup/defaultPictures.json', import.meta.url),
  `${JSON.stringify(drawn, null, 2)}\n`,
)
