/*
 * Holds the Portuguese and English texts that report how an operation ended, and those that ask
 * the user to confirm one by key, coordinate card or security code. The two groups carry different
 * id prefixes, 'transaction.' and 'confirmations.', but form one object. It is plain data in the
 * shape that byLocale takes, which copies the strings unchanged, with their placeholders still in
 * them.
 */
import type { Translations } from '../translations'

/**
 * The outcome titles are whole sentences, while the status texts for error, pending, success and
 * unknown are predicates that need a subject before them, so the two can't be exchanged. In
 * 'confirmations.otp.message' the select picks a word by destination: EMAIL yields "your email",
 * and a different value falls to the other branch and yields "your device". The braces round email
 * and device there enclose branch text, not placeholders, so those words are translated, while
 * destination, select, EMAIL and other must stay as they are.
 */
export const transaction = {
  'transaction.outcome.message': {
    PT: 'Neste momento não é possível mostrar os detalhes. Não precisa de a repetir.',
    EN: 'Its details cannot be shown at the moment. There is no need to repeat it.',
  },
  'transaction.outcome.pending': { PT: 'A operação está pendente', EN: 'Your operation is pending' },
  'transaction.outcome.success': { PT: 'A operação foi efetuada', EN: 'Your operation was carried out' },
  'transaction.outcome.unknown': {
    PT: 'A operação tem resultado por confirmar',
    EN: 'Your operation has an unconfirmed result',
  },
  'transaction.pending.link': { PT: 'Pendentes', EN: 'Pending' },
  'transaction.resend.title': { PT: 'Este pedido já não está ativo', EN: 'This order is no longer open' },
  'transaction.resend.message': {
    PT: 'Para o confirmar, volte atrás e envie-o de novo.',
    EN: 'To confirm it, go back and send it again.',
  },
  'transaction.status.details.title': { PT: 'Avisos', EN: 'Warnings' },
  'transaction.status.error': { PT: 'não foi efetuada', EN: 'was not successful' },
  'transaction.status.pending': { PT: 'está pendente', EN: 'is pending' },
  'transaction.status.success': { PT: 'efetuado(a) com sucesso', EN: 'completed successfully' },
  'transaction.status.unknown': { PT: 'tem resultado por confirmar', EN: 'has an unconfirmed result' },

  'confirmations.retry': { PT: 'Tentar novamente', EN: 'Retry' },
  'confirmations.title': { PT: 'Segurança e autenticação', EN: 'Security & authentication' },
  'confirmations.confirmationKey.message': {
    PT: 'Introduza os respetivos números da sua chave de confirmação.',
    EN: 'Type the respective numbers of your confirmation key.',
  },
  'confirmations.confirmationKey.title': { PT: 'Chave de confirmação', EN: 'Confirmation key' },
  'confirmations.coordinatesCard.message': {
    PT: 'Introduza os números indicados nas respetivas posições do seu cartão de coordenadas',
    EN: 'Enter the numbers indicated in the respective positions of your coordinate card',
  },
  'confirmations.coordinatesCard.title': { PT: 'Cartão de coordenadas', EN: 'Coordinate card' },
  'confirmations.otp.email': { PT: 'Receber o código por email', EN: 'Receive the code by email' },
  'confirmations.otp.message': {
    PT: 'Foi-lhe enviado um código de segurança para o seu {destination, select, EMAIL {email} other {telemóvel}}',
    EN: 'A security code was sent to your {destination, select, EMAIL {email} other {device}}',
  },
  'confirmations.otp.expired': {
    PT: 'O código expirou. Peça um novo.',
    EN: 'The code has expired. Request a new one.',
  },
  'confirmations.otp.notSent': { PT: 'Não foi possível enviar o código.', EN: 'The code could not be sent.' },
  'confirmations.otp.wait': { PT: 'Espera por um novo código', EN: 'Wait for a new code' },
  'confirmations.otp.title': { PT: 'Código de segurança', EN: 'Security code' },
  'confirmations.otp.request': { PT: 'Pedir novo código', EN: 'Request new code' },
  'confirmations.otp.template': { PT: 'O seu código de segurança é', EN: 'Your security code is' },
} satisfies Translations
