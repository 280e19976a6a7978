/*
 * Words the situations in which something failed or there is nothing to show. The `error` ids are
 * about an action that went wrong, `load` and `offline` about information or a connection that
 * could not be had, and `empty` about a list or feature with no content. No text here takes an
 * argument, so a caller can show one without knowing more than its id. As in the other tables,
 * each id carries both languages and `messages.ts` merges them into the catalogue.
 */
import type { Translations } from '../translations'

/**
 * `error.unknownOutcome` and `error.mayHaveArrived` ask the user to check before repeating,
 * because the operation may already have taken effect and a second try could carry it out twice.
 * Don't swap them for texts such as `offline.message`, which invite a new try at once.
 * `load.failure.nextPage` speaks of the rest of a list, so it suits a list whose beginning is
 * already there. `empty.accounts.unsuitable` means that current accounts exist but none fits,
 * unlike `empty.accounts.current`. `error.newFinger` advises switching the login on again only if
 * the user made the change, a condition that both languages must keep.
 */
export const failures = {
  'error.title': { PT: 'Ocorreu um problema inesperado', EN: 'An unexpected issue has occurred' },
  'error.unknownOutcome': {
    PT: 'Não foi possível confirmar o resultado desta operação. Verifique se foi efetuada antes de a repetir.',
    EN: 'The result of this operation is not known. Please check whether it took effect before repeating it.',
  },
  'error.mayHaveArrived': {
    PT: 'A ligação perdeu-se, mas o seu pedido pode ter chegado ao banco. Verifique se foi efetuado antes de o repetir.',
    EN: 'The connection was lost, but your order may have reached the bank. Please check whether it was carried out before repeating it.',
  },
  'error.document': {
    PT: 'Não foi possível abrir o documento. Tente novamente.',
    EN: 'The document could not be opened. Please try again.',
  },
  'error.attachment': {
    PT: 'Não foi possível anexar o documento. Tente novamente, ou escolha outro.',
    EN: 'The document could not be attached. Try again, or choose another.',
  },
  'error.photo': {
    PT: 'Não foi possível obter a fotografia. Verifique nas definições do telemóvel se a aplicação pode usar a câmara, ou anexe um ficheiro.',
    EN: "The photo could not be taken. Check in the phone's settings that the app may use the camera, or attach a file.",
  },
  'error.sensor': {
    PT: 'Não foi possível usar o sensor, que se bloqueia após várias tentativas. Desbloqueie o telemóvel com o código e tente novamente.',
    EN: 'The sensor could not be used. It locks itself after several attempts. Unlock your phone with its code, and try again.',
  },
  'error.newFinger': {
    PT: 'As impressões digitais ou o rosto registados neste telemóvel mudaram. Entre com o PIN ou a palavra-passe e, se foi você que os alterou, volte a ativar este acesso nas definições da aplicação.',
    EN: 'The fingerprints or the face enrolled on this phone have changed. Log in with your PIN or password and, if it was you who changed them, switch this login on again in the settings of this application.',
  },
  'error.link': { PT: 'Não foi possível abrir este endereço.', EN: 'This address could not be opened.' },
  'error.store': {
    PT: 'Para poder iniciar sessão, procure esta aplicação na loja de aplicações do seu telemóvel e atualize-a.',
    EN: "To be able to log in, look for this app in your phone's app store and update it.",
  },

  'load.failure.title': { PT: 'Não foi possível carregar a informação', EN: 'The information could not be loaded' },
  'load.failure.message': { PT: 'Por favor tente de novo dentro de momentos.', EN: 'Please try again in a moment.' },
  'load.failure.nextPage': {
    PT: 'Não foi possível carregar o resto da lista',
    EN: 'The rest of the list could not be loaded',
  },
  'load.notPermitted': { PT: 'Não tem acesso a esta informação', EN: 'You have no access to this information' },
  'load.retry': { PT: 'Tentar novamente', EN: 'Try again' },

  'offline.message': {
    PT: 'Não foi possível estabelecer a ligação. Por favor tente de novo.',
    EN: 'Connection could not be established. Please try again.',
  },
  'offline.alert.description': {
    PT: 'Por favor confirme se tem ligação à internet e tente de novo.',
    EN: 'Please check your internet connection and try again.',
  },
  'offline.alert.title': { PT: 'Falha de rede', EN: 'Network error' },

  'empty.cardless': {
    PT: 'Levantamentos sem cartão não estão disponíveis neste momento',
    EN: 'Cardless withdrawals are currently unavailable',
  },
  'empty.checks': {
    PT: 'Consulta de cheques não se encontra disponível neste momento',
    EN: 'Checks query is currently unavailable',
  },
  'empty.dashboard': {
    PT: 'Dashboard não se encontra disponível neste momento',
    EN: 'Dashboard is currently unavailable',
  },
  'empty.exchange': { PT: 'Não existem taxas de câmbio disponíveis', EN: 'There are no available exchange rates' },
  'empty.institutional': {
    PT: 'Não existem notícias institucionais disponíveis',
    EN: 'There are no available institutional news',
  },
  'empty.news': { PT: 'Não existem notícias disponíveis', EN: 'There are no available news' },
  'empty.patrimony': {
    PT: 'Posição integrada não se encontra disponível neste momento',
    EN: 'Integrated position is currently unavailable',
  },
  'empty.paymentSchedule': {
    PT: 'Agenda de vencimentos não se encontra disponível neste momento',
    EN: 'The payment schedule is currently unavailable',
  },
  'empty.pendingOperations': { PT: 'Não existem operações pendentes', EN: 'There are no available pending operations' },
  'empty.requestSavings': {
    PT: 'De momento, não é possível apresentar os produtos para subscrição',
    EN: 'There are no available products to subscribe',
  },
  'empty.transfers': {
    PT: 'Transferências não estão disponíveis neste momento',
    EN: 'Transfers are currently unavailable',
  },
  'empty.accounts.credit': {
    PT: 'Não existem contas de crédito disponíveis',
    EN: 'You have no credit accounts',
  },
  'empty.accounts.current': {
    PT: 'Não existem contas à ordem disponíveis',
    EN: 'There are no available current accounts',
  },
  'empty.accounts.unsuitable': {
    PT: 'Nenhuma das suas contas à ordem serve para esta operação',
    EN: 'None of your current accounts can be used for this',
  },
  'empty.accounts.term': { PT: 'Não existem contas a prazo disponíveis', EN: 'You have no term accounts' },
  'empty.frequentOperations.payments': {
    PT: 'Não existem pagamentos frequentes',
    EN: 'There are no frequent payments',
  },
  'empty.frequentOperations.transfers': {
    PT: 'Não existem transferências frequentes',
    EN: 'There are no frequent transfers',
  },
  'empty.transfers.scheduled': { PT: 'Não existem transferências agendadas', EN: 'There are no scheduled transfers' },
} satisfies Translations
