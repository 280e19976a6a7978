import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { site } from './test.ts'

/**
 * Browsers have no text size of the device, so this gives the application one of twice the usual, and each text the
 * growth that it allows. To be called before the page is opened.
 */
export async function enlargeText(page: Page) {
  await page.route('**/*.js', async route => {
    // Read from the build: a reply of the server's is lost when the test ends meanwhile, and fails it.
    const code = (await readFile(join(site, new URL(route.request().url()).pathname), 'utf8'))
      .replaceAll('fontScale:1', 'fontScale:2')
      .replace(/maxFontSizeMultiplier:([\w.]+)/g, 'dataSet:{growth:$1}')
    await route.fulfill({ contentType: 'text/javascript', body: code })
  })
  await page.addInitScript(() => {
    // The machine's fonts may be wider than the phones', where the word takes five times its text size.
    const canvas = document.createElement('canvas').getContext('2d')
    if (canvas) canvas.font = '100px Helvetica, Arial, sans-serif'
    const fit = 500 / (canvas?.measureText('Informação').width ?? 500)
    const sheet = new CSSStyleSheet()
    sheet.replaceSync(`[data-growth] { zoom: calc(attr(data-growth type(<number>)) * ${fit}) }`)
    document.adoptedStyleSheets = [sheet]
  })
}

/** The texts on show that are cut off, and the words that are broken inside. */
export const spoiltTexts = (page: Page) =>
  page.locator('[dir=auto], [dir=auto] span').evaluateAll(texts => {
    const isOnShow = (text: Element) =>
      text.textContent?.trim() &&
      text.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
      !text.closest('[inert]')
    const isCut = (text: Element) =>
      text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 8
    const brokenWords = (text: Element) =>
      [...text.childNodes].flatMap(node =>
        [...(node.nodeValue ?? '').matchAll(/[^\s/-]+/g)]
          .filter(({ 0: word, index }) => {
            const range = document.createRange()
            range.setStart(node, index)
            range.setEnd(node, index + word.length)
            return range.getClientRects().length > 1
          })
          .map(([word]) => word),
      )
    return texts.filter(isOnShow).flatMap(text => (isCut(text) ? (text.textContent ?? '') : brokenWords(text)))
  })
