import type { Translations } from '../translations'

export const auth = {
  'onboard.login': { PT: 'Entrar', EN: 'Login' },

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
} satisfies Translations
