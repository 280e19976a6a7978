import { alerts } from './alerts'
import type { ChoiceSheet } from './choiceSheet'

export const choiceSheet: ChoiceSheet = {
  ask: ({ title = '', choices, cancel }) =>
    new Promise(resolve =>
      alerts.show({
        title,
        buttons: [
          ...choices.map(({ name, text, destructive }) => ({
            text,
            style: destructive ? ('destructive' as const) : undefined,
            onPress: () => resolve(name),
          })),
          { text: cancel, style: 'cancel', onPress: () => resolve(undefined) },
        ],
        onEscape: () => resolve(undefined),
      }),
    ),

  // The next alert waits until the customer has answered.
  close() {},
}
