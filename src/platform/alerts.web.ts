import { createPressFilter } from '@/utils/presses'
import type { AlertContent, Alerts } from './alerts'
import { backButton } from './backButton'
import { oneAtATime } from './oneAtATime'

// Stands for the phone's own alert, so it wears no edition's colours. Its shape is that of the kit's `Alert`.
const css = `
.alert { box-sizing: border-box; width: 300px; max-width: calc(100% - 32px); padding: 24px 16px 8px; border: 0;
  border-radius: 16px; outline: 0; color: #1c1c1e; font: 14px/20px -apple-system, Roboto, Arial, sans-serif;
  box-shadow: 0 4px 16px #0003; overflow-wrap: anywhere }
.alert::backdrop { background: #0000004d }
.alert h2 { margin: 0 8px; font-size: 17px; line-height: 22px; font-weight: 600 }
.alert p { margin: 8px 8px 0; color: #48484a; white-space: pre-line }
.alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-top: 16px }
.alert div:has(:nth-child(3)) { flex-direction: column; align-items: flex-end }
.alert button { min-width: 64px; min-height: 48px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: #0b5cc4; font: 600 15px -apple-system, Roboto, Arial, sans-serif; cursor: pointer; outline: 0 }
.alert button:active { background: #eef2f8 }
.alert button:focus-visible { outline: 2px solid }
.alert .destructive { color: #c4281c }`

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, props: object, ...children: (Node | string)[]) {
  const made = Object.assign(document.createElement(tag), props)
  made.append(...children)
  return made
}

function present(content: AlertContent, done: () => void) {
  const releaseBackButton = backButton.subscribe(() => {
    if (content.onEscape) answer(content.onEscape)
    return true
  })
  function answer(then?: () => void) {
    dialog.onclose = null
    dialog.close()
    dialog.remove()
    releaseBackButton()
    done()
    then?.()
  }
  const isMeant = createPressFilter()
  const buttons = content.buttons.map(({ text, style = 'default', onPress }) => {
    const onclick = (event: MouseEvent) =>
      isMeant({ timeStamp: event.timeStamp, nativeEvent: event }) && answer(onPress)
    return element('button', { type: 'button', className: style, onclick }, text)
  })
  const dialog = element(
    'dialog',
    { className: 'alert', role: 'alertdialog', ariaLabel: content.title, ariaDescription: content.message },
    element('style', {}, css),
    element('h2', {}, content.title),
    content.message ? element('p', {}, content.message) : '',
    element('div', {}, ...buttons),
  )
  // Escape closes only an alert that asks for it, and never reaches a panel under it.
  dialog.onclose = () => dialog.showModal()
  dialog.onkeydown = event => {
    if (event.key === 'Escape') event.preventDefault()
  }
  dialog.onkeyup = event => {
    event.stopPropagation()
    if (event.key === 'Escape' && content.onEscape) answer(content.onEscape)
  }
  document.body.append(dialog)
  dialog.showModal()
}

export const alerts: Alerts = { show: oneAtATime(present) }
