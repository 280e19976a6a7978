/*
 * Holds the Portuguese and English texts of the setup steps: quick balances, biometric
 * authentication, the profile image and the PIN. Both languages sit under one id, and byLocale can
 * split an object of this shape into a flat table per language. Nothing is computed here, so this
 * is plain data read by id. The satisfies check compares the object with Translations but keeps
 * its literal ids, which the types of byLocale can then infer.
 */
import type { Translations } from '../translations'

/**
 * Parts joined by byLocale share one table per language, where a later part silently overwrites an
 * id of an earlier one, so the 'setup.' prefix keeps these ids apart. {biometrics} is a
 * placeholder and must be spelt alike in PT and EN, as the compiler checks that both strings exist
 * but not what they contain. 'setup.image.notSaved' names a button by its label, Seguinte or Next,
 * so it has to change together with 'setup.profile.headerRight'.
 */
export const setup = {
  'setup.activate': { PT: 'Ativar', EN: 'Activate' },
  'setup.configurations': { PT: 'Configuração', EN: 'Configuration' },
  'setup.initialSetup': { PT: 'Configuração inicial', EN: 'Initial setup' },
  'setup.profile': { PT: 'Perfil', EN: 'Profile' },
  'setup.skipSetup': {
    PT: 'Se preferir, pode ignorar estas configurações e fazê-las mais tarde nas definições',
    EN: 'If you prefer, you can skip these configurations and perform this setup later in your settings section',
  },
  'setup.balance.modal.accept': { PT: 'OK', EN: 'OK' },
  'setup.balance.modal.subtitle': {
    PT: 'Se quiser desativar esta funcionalidade, pode fazê-lo nas definições.',
    EN: 'If you wish to deactivate this feature, you can do so in the configuration area.',
  },
  'setup.balance.modal.title': { PT: 'Os saldos rápidos estão ativos', EN: 'Quick balances are active' },
  'setup.balance.notActivated': {
    PT: 'Não foi possível ativar os saldos rápidos. Tente novamente, ou ative-os mais tarde nas definições.',
    EN: 'Quick balances could not be activated. Try again, or activate them later in the settings.',
  },
  'setup.balance.subtitle': {
    PT: 'Esta funcionalidade mostra os seus saldos antes de iniciar sessão.',
    EN: 'This feature shows your balances before logging in.',
  },
  'setup.balance.title': { PT: 'Saldos rápidos', EN: 'Quick balances' },
  'setup.fingerprint.modal.subtitle': {
    PT: 'Ative a autenticação por {biometrics}',
    EN: 'Activate {biometrics} authentication',
  },
  'setup.fingerprint.subtitle': {
    PT: 'Ative a autenticação por {biometrics} e aceda à aplicação rapidamente',
    EN: 'Enable {biometrics} authentication and quickly access the app',
  },
  'setup.image.galleryPhoto': { PT: 'Escolher da galeria', EN: 'Choose from gallery' },
  'setup.image.load': { PT: 'Carregar imagem de perfil', EN: 'Upload profile image' },
  'setup.image.message': {
    PT: 'Personalize o seu perfil,\n escolha a sua imagem de utilizador',
    EN: 'Customize your profile,\n pick your user image',
  },
  'setup.image.notSaved': {
    PT: 'Não foi possível guardar a imagem. Toque em Seguinte para tentar novamente.',
    EN: 'The picture could not be saved. Press Next to try again.',
  },
  'setup.image.picker': { PT: 'Selecionar imagem', EN: 'Select picture' },
  'setup.image.skip': { PT: 'Continuar sem imagem', EN: 'Continue without a picture' },
  'setup.image.takePhoto': { PT: 'Tirar fotografia', EN: 'Take a photo' },
  'setup.image.unreadable': {
    PT: 'Não foi possível abrir a imagem. Escolha outra, ou verifique se a aplicação tem acesso à câmara.',
    EN: 'The picture could not be opened. Choose another, or check that the app may use the camera.',
  },
  'setup.pin.chooseAnother': { PT: 'Escolher outro PIN', EN: 'Choose another PIN' },
  'setup.profile.headerLeft': { PT: 'Cancelar', EN: 'Cancel' },
  'setup.profile.headerRight': { PT: 'Seguinte', EN: 'Next' },
} satisfies Translations
