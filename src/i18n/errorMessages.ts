import { type ApiError, GENERIC_ERROR, isOffline } from '@/api/apiError'
import type { Locale } from '@/utils/constants'
import { byLocale } from './translations'

const unfinished = {
  PT: 'Não foi possível concluir o pedido. Tente mais tarde',
  EN: 'Could not finish request. Please try again later',
}
const unprocessed = { PT: 'Ocorreu um erro ao processar o pedido', EN: 'There was an error processing the request' }
const undownloaded = {
  PT: 'Não foi possível fazer download da Ficha de Informação Normalizada',
  EN: 'It was not possible to download the Terms and Conditions',
}

/** The bank documents no more of these codes than that the request failed, and a guess would mislead the customer. */
const failed = { PT: 'Não foi possível concluir a operação', EN: 'Could not complete the operation' }

/** The text of each of the bank's error codes, and of the transport's time-out. */
export const errorCodes = byLocale({
  '999': unfinished,
  '2300': { PT: 'Campo(s) inválidos ou em falta', EN: 'Missing or invalid field(s)' },
  '2301': { PT: 'Utilizador não autorizado', EN: 'Unauthorized user' },
  '2303': { PT: 'Falha no login', EN: 'Failed login' },
  '2304': { PT: 'Demasiadas tentativas de login falhadas', EN: 'Too many failed login attempts' },
  '2305': { PT: 'Não foi possível obter o PIN do utilizador', EN: "Could not get user's PIN" },
  '2306': failed,
  '2307': failed,
  '2308': failed,
  '2309': { PT: 'Não foi possível alterar a palavra-passe do utilizador', EN: "Could not change user's password" },
  '2310': unprocessed,
  '2311': failed,
  '2312': { PT: 'Falha no logout', EN: 'Failed Logout' },
  '2313': failed,
  '2314': failed,
  '2315': failed,
  '2316': {
    PT: 'Password foi alterada, por favor actualize a password',
    EN: 'Password has changed, please update password',
  },
  '2317': failed,
  '2318': unprocessed,
  '2319': failed,
  '2320': { PT: 'Não foi possível obter os contactos do banco', EN: 'Failed to get bank contacts' },
  '2321': failed,
  '2322': { PT: 'PIN já foi alterado', EN: 'PIN already set' },
  '2323': { PT: 'Não foi possível alterar a chave de confirmação', EN: "Could not change user's confirmation key" },
  '2324': failed,
  '2325': failed,
  '2326': failed,
  '2327': failed,
  '2328': failed,
  '2329': failed,
  '2330': failed,
  '2331': failed,
  '2332': unprocessed,
  '2333': unprocessed,
  '2334': {
    PT: 'Existe um problema ao obter a configuração da zelbo',
    EN: 'There is a problem getting the zelbo configs',
  },
  '2335': { PT: 'Ocorreu um problema ao confirmar a transação', EN: 'There was a transaction confirmation problem' },
  '2336': failed,
  '2337': failed,
  '2338': { PT: 'Erro ao aprovar a operação pendente', EN: 'Error approving pending operation' },
  '2339': { PT: 'Erro ao cancelar a operação pendente', EN: 'Error cancelling pending operation' },
  '2340': {
    PT: 'Erro ao obter os montantes de levantamento sem cartão',
    EN: 'Error getting Cardless Withdrawal Amounts',
  },
  '2341': { PT: 'Erro ao obter o levantamento sem cartão', EN: 'Error getting Cardless Withdrawal' },
  '2342': { PT: 'Erro ao pedir o levantamento sem cartão', EN: 'Error Requesting Cardless Withdrawal' },
  '2343': { PT: 'Erro ao cancelar o levantamento sem cartão', EN: 'Error Canceling Cardless Withdrawal' },
  '2344': failed,
  '2345': { PT: 'Erro ao recuperar o levantamento sem cartão', EN: 'Error Recovering Cardless Withdrawal' },
  '2346': { PT: 'Credenciais de autenticação inválidas', EN: 'Invalid authentication credentials' },
  '2347': {
    PT: 'Erro ao obter os cartões para levantamento sem cartão',
    EN: 'Error Requesting Cardless Withdrawal Cards',
  },
  '2348': failed,
  '2349': { PT: 'Erro ao obter a informação institucional', EN: 'Error getting institutional information' },
  '2350': { PT: 'Erro ao obter as notícias', EN: 'Error retrieving news information' },
  '2351': { PT: 'Erro ao obter as operações pendentes', EN: 'Error getting pending operations' },
  '2352': { PT: 'Erro ao obter a publicidade', EN: 'Error getting ads info' },
  '2353': {
    PT: 'Esta operação aguarda um pedido de autorização/aprovação externo',
    EN: 'This operation is awaiting an external approval/authorization',
  },
  '2354': { PT: 'Erro ao obter a apresentação inicial', EN: 'Error getting onboard info' },
  '2355': failed,
  '2356': { PT: 'Erro ao renomear nome de utilizador', EN: 'Error renaming username' },
  '2357': failed,
  '2358': failed,
  '2359': failed,
  '2360': { PT: 'Não foi possível alterar o pin', EN: 'Failed to update the PIN' },
  '2361': { PT: 'Não foi possível registar/associar o dispositivo', EN: 'Failed to register / associate the device' },
  '2362': failed,
  '2363': failed,
  '2364': failed,
  '2365': failed,
  '2366': { PT: 'Não foi possível obter as taxas de câmbio', EN: 'Failed to obtain exchange rates' },
  '2367': failed,
  '2368': {
    PT: 'Não foi possível obter a descrição para um serviço externo',
    EN: 'There was an error processing the request',
  },
  '2369': { PT: 'Falha ao manter a sessão', EN: 'Failed to keep session alive' },
  '2370': {
    PT: 'Não foi possível desativar a autenticação por PIN do utilizador',
    EN: "Could not disable the user's pin authentication",
  },
  '2371': failed,
  '2372': unprocessed,
  '2381': { PT: 'IBAN/NIB não são permitidos', EN: 'IBAN or NIB are not supported' },
  '2430': { PT: 'Serviço indisponível. Tente mais tarde', EN: 'Service Unavailable – Please try again later' },
  ECONNABORTED: unfinished,
})

/** The text of a rejected action, which goes before that of its code. */
export const actionTypes = byLocale({
  GET_SAVINGS_PRODUCTS_FIN_REJECTED: undownloaded,
  GET_OPEN_ACCOUNT_GPRD_REJECTED: undownloaded,
})

export const getErrorMessages = (locale: Locale): Record<string, string> => ({
  ...errorCodes[locale],
  ...actionTypes[locale],
})

/** They say only that something failed, which is worth reading where nothing says more. */
const generalTexts = new Set([unfinished, unprocessed, failed].flatMap(({ PT, EN }) => [PT, EN]))

/**
 * Puts a failure into the customer's language: its `message` says what is wrong, and its `coreMessages` are the bank's
 * reasons. Where neither the request nor the code has a text of its own, the reasons stand without a message.
 */
export function localise(error: ApiError, messages: Record<string, string>, type = ''): ApiError {
  if (error.unknownOutcome) return { ...error, message: messages['error.unknownOutcome'], coreMessages: [] }
  if (isOffline(error)) {
    const message = messages[error.mayHaveArrived ? 'error.mayHaveArrived' : 'offline.message']
    return { ...error, offline: true, message, coreMessages: [] }
  }
  const { code, coreMessages = [], isOurOwn } = error
  // A server that failed gives its own exception as the reason, which is not for the customer. Flat, as a text may come
  // in place of a list: what tells of failures must not fail.
  const reasons = code === GENERIC_ERROR ? [] : [...new Set([coreMessages].flat())].filter(Boolean)
  const text = messages[type] || messages[String(code)]
  if (reasons.length > 0 && (!text || generalTexts.has(text))) {
    return { ...error, message: undefined, coreMessages: reasons }
  }
  const message = text || (!isOurOwn && error.message) || messages[GENERIC_ERROR]
  return { ...error, message, coreMessages: reasons.filter(reason => reason !== message) }
}

/** What to tell the customer of a localised failure: what is wrong, and the bank's reasons below it. */
export const textsOf = ({ message, coreMessages = [] }: ApiError) =>
  message ? [message, ...coreMessages] : coreMessages

/** The same for an alert, where what is wrong stands alone. */
export const alertTextsOf = ({ message, coreMessages = [] }: ApiError) => (message ? [message] : coreMessages)

/** The same where only the bank's reasons are told, and what is wrong only without any. */
export const reasonsOf = ({ message, coreMessages = [] }: ApiError) =>
  coreMessages.length > 0 ? coreMessages : textsOf({ message })

/** `textsOf` a failure with which a dispatch has rejected, and which is not localised. */
export const refusalText = (error: ApiError, messages: Record<string, string>) =>
  textsOf(localise(error, messages)).join('\n')
