/*
 * Supplies the Portuguese and English wording for entering the app: start failures, login, choice
 * of a user profile, PIN, fingerprint and expired credentials. Each id holds both languages side
 * by side, and `messages.ts` merges the table into the catalogue, where the languages are
 * separated. `satisfies` checks the shape of the table without widening its keys, which matters
 * because the type of valid ids is built from them.
 */
import type { Translations } from '../translations'

/**
 * Placeholders such as `{bank}`, `{name}` and `{count}` must have the same names in both
 * languages, since callers pass one set of values. With a count of 6, `pin.description` begins
 * "Set your 6 digit PIN". The apostrophe in "Don't" is plain text to ICU, but one directly before
 * `{` would start a quotation and print the placeholder as it stands. `pin.forgot` ends in the
 * middle of a sentence and needs a way to log in after it. `expire.message` goes with both expiry
 * titles: "uma nova" agrees with "chave" as well as with "palavra-passe".
 */
export const auth = {
  'onboard.login': { PT: 'Entrar', EN: 'Login' },

  'home.ads': { PT: 'Publicidade', EN: 'Advertising' },
  'home.bankUnreachable': { PT: 'Não foi possível contactar o banco.', EN: 'The bank could not be reached.' },
  'home.retry': { PT: 'Tentar novamente', EN: 'Try again' },
  'home.startFailed.message': {
    PT: 'A aplicação não conseguiu obter a sua configuração. Verifique a ligação à internet e tente novamente.',
    EN: 'The app could not load its configuration. Check your internet connection and try again.',
  },
  'home.startFailed.title': { PT: 'Não foi possível iniciar', EN: 'Unable to start' },

  'auth.database': { PT: 'Base de dados', EN: 'Database' },
  'auth.dontHaveAccount': { PT: 'Não tem conta no banco {bank}?', EN: "Don't have an account at {bank} bank?" },
  'auth.error': { PT: 'Não foi possível efectuar a autenticação', EN: 'Authentication was not successful' },
  'auth.fingerprint': { PT: 'Use a sua impressão digital para entrar', EN: 'Use your fingerprint to log in' },
  'auth.login': { PT: 'Entrar', EN: 'Login' },
  'auth.saveUser': { PT: 'Guardar utilizador', EN: 'Save user' },
  'auth.usernameAlreadyAdded': { PT: 'Este utilizador já foi adicionado', EN: 'This user has already been added' },
  'auth.newAccount.message': {
    PT: 'Para abertura de conta, dirija-se a uma Agência {bank} mais próxima de si ou ligue para a linha directa para mais informações.',
    EN: 'To open an account, head to the nearest {bank} Agency or call the direct line.',
  },
  'auth.newAccount.title': { PT: 'Abertura de conta', EN: 'Open an account' },

  'profileSelection.delete': { PT: 'Eliminar o perfil de {name}', EN: 'Delete the profile of {name}' },
  'profileSelection.deleteProfileMessage': {
    PT: 'Tem a certeza de que quer eliminar este perfil?',
    EN: 'Are you sure you want to delete this profile?',
  },
  'profileSelection.deleteProfileTitle': { PT: 'Eliminar perfil', EN: 'Delete profile' },
  'profileSelection.newUser': { PT: 'Novo utilizador', EN: 'New user' },
  'profileSelection.title': { PT: 'Utilizadores', EN: 'Users' },

  'pin.access': { PT: 'PIN de acesso', EN: 'Access PIN' },
  'pin.confirm': { PT: 'Introduza novamente o seu PIN', EN: 'Enter your PIN again' },
  'pin.description': {
    PT: 'Defina o seu PIN de {count} dígitos, e aceda à aplicação de forma fácil e segura',
    EN: 'Set your {count} digit PIN, and access the application easily and securely',
  },
  'pin.forgot': { PT: 'Esqueceu-se do PIN? Entre com', EN: 'Forgot your PIN? Log in with' },
  'pin.title.confirm': { PT: 'Confirmar PIN', EN: 'Confirm PIN' },

  'android.fingerprint.attempt': { PT: 'Tentativas: {count}', EN: 'Attempts: {count}' },
  'android.fingerprint.prompt': { PT: 'Cancelar', EN: 'Cancel' },
  'expire.confirmationkey.title': { PT: 'A sua chave de confirmação expirou', EN: 'Your confirmation key has expired' },
  'expire.leave': { PT: 'Voltar e terminar a sessão', EN: 'Go back and log out' },
  'expire.message': { PT: 'Escolha uma nova para continuar.', EN: 'Choose a new one to continue.' },
  'expire.password.title': { PT: 'A sua palavra-passe expirou', EN: 'Your password has expired' },
} satisfies Translations
