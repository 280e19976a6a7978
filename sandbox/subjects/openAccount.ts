/*
 * Takes an application for a new account from its conditions to its receipt. The applicant first
 * proves a phone number and an email address: a code is sent under an operation id, and typing it
 * back gives a submission id. The application must then bring both submission ids along with the
 * personal data and the files. The codes, the proofs and the fiscal numbers of earlier applicants
 * are all kept in the openings of the shared state.
 */
import { randomInt, randomUUID } from 'node:crypto'
import type {
  ConfirmCodeReply,
  OpenAccountConditions,
  OpenAccountConfirmation,
  PersonalDataTerms,
} from '../../src/api/records/openAccount.ts'
import { now } from '../calendar.ts'
import { invalidField, Refusal, requireText } from '../Refusal.ts'
import { type Call, isFields, type Route, type Text } from '../route.ts'
import { requireDatabase } from './app.ts'
import { isBranch } from './markers.ts'
import { toPdf } from './receipts.ts'

/**
 * `expires` is a moment in milliseconds, and `resends` counts how often the code was replaced
 * before this one.
 */
type SentCode = { type: string; destination: string; code: string; expires: number; resends: number }

export type Openings = {
  /** Those that wait to be typed, by operation. */
  codes: Map<string, SentCode>
  /** Those that were typed, by submission. */
  confirmed: Map<string, SentCode>
  /** The fiscal numbers of who has applied. */
  applicants: string[]
}

export const createOpenings = (): Openings => ({ codes: new Map(), confirmed: new Map(), applicants: [] })

const RESENDS = 2
const CODE_LIFE = 10 * 60_000
const PASSPORT = '002'

const conditions = {
  PT: ['Ter 18 anos ou mais', 'Ter um documento de identificação válido', 'Ser o único titular da conta'],
  EN: ['Be 18 or older', 'Hold a valid identity document', 'Be the only holder of the account'],
}

/**
 * The keys are the ids that requireDocuments looks for, so an entry added here becomes compulsory
 * at once.
 */
const requiredFiles: Record<string, Text> = {
  1: { PT: 'Documento de identificação', EN: 'Identity document' },
  2: { PT: 'Documento de identificação fiscal', EN: 'Fiscal identification document' },
  3: { PT: 'Comprovativo de morada', EN: 'Proof of address' },
}
const optionalFiles: Record<string, Text> = { 4: { PT: 'Comprovativo de profissão', EN: 'Proof of employment' } }

const receiptLabels = {
  PT: { title: 'Abertura de conta', process: 'Número do processo', name: 'Nome' },
  EN: { title: 'Account opening', process: 'Process number', name: 'Name' },
}

function sendCode({ state, query, sendSms }: Call, resends: number) {
  requireDatabase(state, query)
  const type = requireText(query, 'type', /^(SMS|EMAIL)$/)
  // What counts as a destination depends on the type: digits alone for an SMS, so no plus sign or
  // spaces, and a text with an @ for an email.
  const destination = requireText(query, 'destination', type === 'SMS' ? /^\d+$/ : /@/)
  // The upper bound is exclusive, so codes run from 100000 to 999999 and have six digits, the
  // length that the reply announces.
  const code = String(randomInt(100_000, 1_000_000))
  const operationId = randomUUID()
  state.openings.codes.set(operationId, { type, destination, code, resends, expires: now(state) + CODE_LIFE })
  sendSms(`Code for ${destination}: ${code}`)
  return operationId
}

/**
 * Having a proof is not enough: the destination it was sent to must equal the one in the form, so
 * a code confirmed for one phone does not serve another. An unknown submission id gives undefined,
 * which never equals a text and is refused in the same way.
 */
function requireConfirmed({ state, body }: Call, proof: string, field: string) {
  const confirmed = state.openings.confirmed.get(requireText(body, proof))
  if (confirmed?.destination !== requireText(body, field)) throw invalidField(proof)
}

/**
 * A file counts if its content is a list with at least one part and each part is a text of base64
 * characters. Others are dropped without an error of their own, and the request fails only if a
 * required id is then left without a file. The ids are compared as texts, so a file with the
 * number 1 as its id does not stand for "1".
 */
function requireDocuments({ body }: Call) {
  const isBase64 = (text: unknown) => typeof text === 'string' && text !== '' && !/[^\w+/=]/.test(text)
  const attached = (Array.isArray(body.files) ? body.files : [])
    .filter(isFields)
    .filter(({ content }) => Array.isArray(content) && content.length > 0 && content.every(isBase64))
  if (!Object.keys(requiredFiles).every(id => attached.some(file => file.id === id))) throw invalidField('files')
}

export const openAccountRoutes: Route[] = [
  {
    method: 'GET',
    path: 'open-account',
    open: true,
    answer({ state, query, language }: Call): OpenAccountConditions {
      requireDatabase(state, query)
      const typesOf = (names: Record<string, Text>) =>
        Object.entries(names).map(([id, name]) => ({ id, description: name[language] }))
      return {
        conditions: conditions[language],
        requiredFiles: typesOf(requiredFiles),
        optionalFiles: typesOf(optionalFiles),
      }
    },
  },
  {
    method: 'GET',
    path: 'open-account/conditions',
    open: true,
    async answer({ state, query }: Call): Promise<PersonalDataTerms> {
      requireDatabase(state, query)
      const content = await toPdf({
        title: 'Tratamento de dados pessoais',
        rows: [
          ['Finalidade', 'Abertura e gestão da sua conta'],
          ['Conservação', 'Sete anos após o encerramento da conta'],
          ['Os seus direitos', 'Acesso, retificação, oposição e apagamento'],
        ],
      })
      return { fileName: 'tratamento-de-dados', content }
    },
  },
  {
    method: 'GET',
    path: 'open-account/code',
    open: true,
    answer: (call: Call): OpenAccountConfirmation => ({
      operationId: sendCode(call, 0),
      otp: { type: 'numeric', length: 6, expiration: 30, maxTries: 3 },
      recoverLimit: RESENDS,
    }),
  },
  {
    method: 'GET',
    path: 'open-account/code/recover',
    open: true,
    answer(call: Call) {
      const { codes } = call.state.openings
      const id = requireText(call.query, 'operationId')
      const earlier = codes.get(id)
      // The first code has 0 resends and its replacements 1 and 2, so a third replacement is
      // refused.
      if (!earlier || earlier.resends >= RESENDS) throw invalidField('operationId')
      // The old operation ends here, as sendCode files the new code under an id of its own.
      codes.delete(id)
      return { operationId: sendCode(call, earlier.resends + 1) }
    },
  },
  {
    method: 'POST',
    path: 'open-account/code/confirm',
    open: true,
    answer({ state, body }: Call): ConfirmCodeReply {
      requireDatabase(state, body)
      const id = requireText(body, 'operationId')
      const sent = state.openings.codes.get(id)
      // A wrong code leaves the entry in place, so the applicant can type it again until it
      // expires.
      if (!sent || sent.code !== body.code || sent.expires < now(state)) throw new Refusal('wrongConfirmation')
      const submissionId = randomUUID()
      // Moving the entry from one map to the other means that a code can be confirmed once only;
      // from here on the submission id stands for it.
      state.openings.codes.delete(id)
      state.openings.confirmed.set(submissionId, sent)
      return { submissionId }
    },
  },
  {
    method: 'POST',
    path: 'open-account',
    open: true,
    async answer(call: Call) {
      const { state, body, language } = call
      requireDatabase(state, body)
      const name = requireText(body, 'name', /^.{1,40}$/)
      const fiscalNumber = requireText(body, 'fiscalIdentification', /^\d{1,15}$/)
      const kind = requireText(body, 'identificationType', /^00[123]$/)
      requireText(body, 'identificationNumber', /^.{1,15}$/)
      requireText(body, 'phoneCountryCode', /^\d{1,3}$/)
      requireConfirmed(call, 'smsSubmissionId', 'phone')
      requireConfirmed(call, 'emailSubmissionId', 'email')
      requireDocuments(call)
      // The branch is asked for only while this feature is on, and the number of an ATM is
      // refused.
      const choosesBranch = state.configuration.remote.features?.openBankAccountCounterSelection
      if (choosesBranch && !isBranch(requireText(body, 'branch'))) throw invalidField('branch')
      if (state.openings.applicants.includes(fiscalNumber)) {
        throw new Refusal('notProcessed', {
          PT: 'Já existe um pedido com este número de identificação fiscal.',
          EN: 'There is already an application with this fiscal identification number.',
        })
      }

      // push returns the new length, so the first applicant gets 01754001 and the second 01754002.
      // Nothing is awaited between the search for the fiscal number and this line, so two requests
      // at the same time can't both pass with one number.
      const processId = `0${1_754_000 + state.openings.applicants.push(fiscalNumber)}`
      const label = receiptLabels[language]
      const report = await toPdf({
        title: label.title,
        rows: [
          [label.process, processId],
          [label.name, name],
        ],
      })
      // A clerk has to look at a passport.
      return { processId, report, ...(kind === PASSPORT && { pending: { type: 'bank' } }) }
    },
  },
]
