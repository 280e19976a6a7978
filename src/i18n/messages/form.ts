/*
 * Provides the shared words of forms in both languages: field aids, steps, the calendar, schedules
 * and ordinal numbers.
 */
import type { Translations } from '../translations'

/**
 * In `ordinal` the language's own rules pick the branch and `#` prints the number: 3 takes `few`
 * and gives "3rd" in English, while Portuguese has one branch and gives "3º". Ids are flat
 * strings, so `form.schedule` can be a text itself and still begin longer ids.
 */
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
    PT: 'Repete-se de {start} a {end}. Periodicidade: {period}. Pode cancelar este agendamento a qualquer momento.',
    EN: 'Repeats from {start} to {end}. Frequency: {period}. You can cancel this schedule at any time.',
  },
  'form.schedule.unique': { PT: 'Única', EN: 'Once' },

  ordinal: {
    PT: '{value, selectordinal, other {#º}}',
    EN: '{value, selectordinal, one {#st} two {#nd} few {#rd} other {#th}}',
  },
} satisfies Translations
