import { enlargeText, spoiltTexts } from './support/largeText.ts'
import { expectDashboard, logIn, openLogin, openMenuEntry, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.use({ viewport: { width: 320, height: 568 } })

for (const language of ['PT', 'EN'] as const) {
  test(`the largest text leaves what a customer decides by whole on the narrowest phone, in ${language}`, async ({
    page,
    bank,
  }) => {
    bank.configure({ startup: { defaultLanguage: language }, onboarding: [] })
    await enlargeText(page)
    const expectWhole = async (testID: string) => {
      await expect(shown(page, testID).first()).toBeVisible()
      await expect.poll(() => spoiltTexts(page), testID).toEqual([])
    }

    await openLogin(page)
    await expectWhole('exchangeRates')

    await logIn(page, 'moinho', 'sandbox2')
    await expectDashboard(page)
    await openMenuEntry(page, 'pending-operations')
    await expectWhole('operation-714673301')
    await press(page, 'showSelect')
    await expectWhole('select-714673301')

    await logIn(page, 'ana', 'sandbox1')
    await expectDashboard(page)
    await openMenuEntry(page, 'FOLDER42', 'cards')
    await expectWhole('card-4100101')
    await openMenuEntry(page, 'FOLDER50', 'goal-savings')
    await expectWhole('saving-1')
    await press(page, 'tab-Dashboard', 'widget-transfers')
    await press(page, 'accountBanner')
    await expectWhole('account-00412870510002')
  })
}
