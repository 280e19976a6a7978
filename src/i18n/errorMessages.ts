import type { Locale } from '@/utils/constants'
import { byLocale } from './translations'

const unfinished = {
  PT: 'Não foi possível concluir o pedido. Tente mais tarde',
  EN: 'Could not finish request. Please try again later',
}
const unprocessed = { PT: 'Ocorreu um erro ao processar o pedido', EN: 'There was an error processing the request' }
const undownloaded = {
  PT: 'Não foi possivel fazer download da Ficha de Informação Normalizada',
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
  '2320': failed,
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
  '2338': failed,
  '2339': failed,
  '2340': failed,
  '2341': failed,
  '2342': failed,
  '2343': failed,
  '2344': failed,
  '2345': failed,
  '2346': { PT: 'Credenciais de autenticação inválidas', EN: 'Invalid authentication credentials' },
  '2347': failed,
  '2348': failed,
  '2349': failed,
  '2350': failed,
  '2351': failed,
  '2352': failed,
  '2353': {
    PT: 'Esta operação aguarda um pedido de autorização/aprovação externo',
    EN: 'This operation is awaiting an external approval/authorization',
  },
  '2354': failed,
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
  '2366': failed,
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
