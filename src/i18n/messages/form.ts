import type { Translations } from '../translations'

export const form = {
  'form.character': { PT: 'Carácter {position}', EN: 'Character {position}' },
  'form.hide': { PT: 'Ocultar', EN: 'Hide' },
  'form.show': { PT: 'Mostrar', EN: 'Show' },
  'form.step': { PT: 'Passo {step} de {steps}', EN: 'Step {step} of {steps}' },
  'form.inDays': { PT: 'dentro de {days} dias', EN: 'in {days} days' },
  'form.markedDay': { PT: '{day}, assinalado', EN: '{day}, marked' },
  'form.nextMonth': { PT: 'Mês seguinte', EN: 'Next month' },
  'form.previousMonth': { PT: 'Mês anterior', EN: 'Previous month' },
  'form.schedule': { PT: 'Agendar', EN: 'Schedule' },
  'form.schedule.begin': { PT: 'Data de início', EN: 'Start date' },
  'form.schedule.end': { PT: 'Data de fim', EN: 'End date' },
  'form.schedule.periodicity': { PT: 'Periodicidade', EN: 'Frequency' },
  'form.schedule.periodMessage': {
    PT: 'A transferencia com periodicidade {period} irá ocorrer uma vez. A qualquer momento pode cancelar este agendamento',
    EN: 'The {period} transfer will occur once. You can cancel this schedule at any moment',
  },
  'form.schedule.unique': { PT: 'Única', EN: 'Once' },

  ordinal: {
    PT: '{value, selectordinal, other {#º}}',
    EN: '{value, selectordinal, one {#st} two {#nd} few {#rd} other {#th}}',
  },
} satisfies Translations
