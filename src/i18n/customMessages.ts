import { byLocale } from './translations'

/** The texts of the `morv` edition, which replace the catalogue's or add to them. */
export const customMessages = byLocale({
  'app.openAccount': { PT: 'Saiba mais', EN: 'Know more' },
  'auth.dontHaveAccount': { PT: 'Não tem conta aberta no {bank}?', EN: "Don't have an account at {bank}?" },
  'auth.newAccount.message': {
    PT: 'Para abertura de conta, dirija-se a uma Agência ou CEP Morv Angola mais próximo de si ou ligue para a linha Morvdirecta Angola para mais informações.',
    EN: 'To open an account, head to the closest Morv Angola Agency or CEP, or call the Morvdirecta Angola line for more information.',
  },
  'bank.name': { PT: 'Morv Angola', EN: 'Morv Angola' },
  'cards.status.message': {
    PT: '{status, select, success {Solicitação submetida com sucesso.\nPara mais informações contacte o seu Gestor ou Agência/CEP.} pending {O seu pedido está em análise, aguarde por favor o contacto do seu Gestor de Conta ou Agência/CEP.} other {{operation}\nnão foi efetuado(a)}}',
    EN: '{status, select, success {Operation was successfully submitted.\nFor more information please contact your Account Manager or Agency/CEP} pending {Operation is pending analysis.\nPlease await your Account Manager or Agency/CEP contact} other {{operation}\nwas not successful}}',
  },
  'movements.type.atm': { PT: 'Multicaixa', EN: 'ATM' },
  'requestSavings.form.FIN': { PT: 'FTI', EN: 'ITF' },
  'requestSavings.form.FIN.paragraph1': {
    PT: 'A Ficha Técnica Informativa (FTI), resume o conjunto de direitos e deveres na relação entre uma instituição financeira e o seu cliente.',
    EN: 'The Informative Technical File (ITF), summarizes the set of rights and duties in the relationship between a financial institution and its client.',
  },
  'requestSavings.form.FIN.paragraph2': {
    PT: 'Este documento é fundamental e é exigido a sua leitura para que conheça toda a informação que está contida no mesmo.',
    EN: 'This document is essential and it is required to be read in order to know all the information that is contained in it.',
  },
  'transfers.national.summary.footnote': {
    PT: 'Operação não disponível a partir das 00:00:00 e ao fim-de-semana.',
    EN: 'Operation not available from 00:00:00 and weekends.',
  },
  'transfers.national.urgent.footnote': {
    PT: 'Transferências urgentes efectuadas em dia útil até às 14:30:00 serão creditadas no próprio dia no destinatário.',
    EN: 'Urgent transfers scheduled during workdays until 14:30:00 will be credited in the same day.',
  },
})
