/*
 * Serves the bank's public texts: the pages about it, its news with pictures, and its contacts.
 * The texts are constants held in both languages, and each handler picks one by `language` and
 * adds ids from the position in the array. Pictures are read from disk when the news is asked for.
 * No handler changes anything.
 */
import { readFile } from 'node:fs/promises'
import type { BankContactsReply } from '../../src/api/records/contacts.ts'
import type { InstitutionalReply, NewsReply } from '../../src/api/records/informations.ts'
import { addDays, today } from '../calendar.ts'
import { requireText } from '../Refusal.ts'
import type { Call, Route } from '../route.ts'
import { requireDatabase } from './app.ts'
import { headOffice } from './markers.ts'

/**
 * The order here is the order of the reply and gives the ids 1 to 3, so a page put in between
 * renumbers those after it.
 */
const pages = [
  {
    PT: {
      title: 'Quem somos',
      description:
        'O Morv é um banco de famílias e de empresas. Nascemos em Lisboa, crescemos com os nossos clientes e estamos hoje em todo o país.',
    },
    EN: {
      title: 'Who we are',
      description:
        'Morv is a bank for families and businesses. We began in Lisbon, grew with our customers, and are now all over the country.',
    },
  },
  {
    PT: {
      title: 'A nossa missão',
      description:
        'Guardar as poupanças de quem confia em nós e financiar os seus projetos, com preços claros e respostas rápidas.',
    },
    EN: {
      title: 'Our mission',
      description:
        'To keep the savings of those who trust us and to finance their plans, with clear prices and quick answers.',
    },
  },
  {
    PT: {
      title: 'A sua segurança',
      description:
        'Nunca lhe pedimos a palavra-passe nem a chave de confirmação completa. Na dúvida, desligue e ligue para o apoio ao cliente.',
    },
    EN: {
      title: 'Your safety',
      description:
        'We never ask for your password or for your whole confirmation key. If in doubt, hang up and call customer support.',
    },
  },
]

/** `imageId` names a file in sandbox/pictures/news. */
const articles = [
  {
    daysAgo: 2,
    imageId: 'growth',
    PT: {
      title: 'Poupe para um objetivo, ao seu ritmo',
      body: 'Dê um nome ao seu próximo plano, escolha o valor e a data, e nós fazemos as contas.\n\nPode reforçar a poupança quando quiser, ou deixar que um plano automático o faça todos os meses.',
    },
    EN: {
      title: 'Save for a goal, at your own pace',
      body: 'Give your next plan a name, choose the amount and the date, and we do the sums.\n\nAdd to your savings whenever you like, or let an automatic plan do it every month.',
    },
  },
  {
    daysAgo: 9,
    imageId: 'cards',
    PT: {
      title: 'Peça o seu cartão sem ir ao balcão',
      body: 'Compare os cartões de débito, de crédito e pré-pagos e peça o seu na aplicação.\n\nAvisamos assim que estiver pronto a levantar.',
    },
    EN: {
      title: 'Order your card with no trip to a branch',
      body: 'Compare debit, credit and prepaid cards and order yours in the app.\n\nWe tell you as soon as it is ready to be collected.',
    },
  },
  {
    daysAgo: 23,
    PT: {
      title: 'Atenção às mensagens falsas em nome do banco',
      body: 'Circulam mensagens que pedem dados de acesso. Não siga as ligações e não responda: o Morv nunca os pede.',
    },
    EN: {
      title: 'Beware of false messages in the name of the bank',
      body: 'Messages that ask for login details are going round. Do not follow their links or answer them: Morv never asks for these.',
    },
  },
  {
    daysAgo: 41,
    imageId: 'arches',
    PT: {
      title: 'Uma nova agência no Porto',
      body: 'Abrimos as portas na Baixa, nos dias úteis das 8h30 às 15h00. Venha conhecer a equipa.',
    },
    EN: {
      title: 'A new branch in Porto',
      body: 'We have opened our doors in the city centre, on working days from 8:30 to 15:00. Come and meet the team.',
    },
  },
]

/**
 * Ids that tie each contact to an entry of `types` in the reply of `bankContacts`.
 */
const [PHONE, EMAIL, OTHER] = [1, 2, 3]

/**
 * Contact ids are written by hand and run on across the groups, while the ids of the groups come
 * from their position. "Sede" has no description, so its group in the reply has none either.
 */
const groups = [
  {
    PT: { title: 'Apoio ao cliente', description: 'Todos os dias, 24 horas' },
    EN: { title: 'Customer support', description: 'Every day, 24 hours' },
    contacts: [
      { id: 1, type: PHONE, contact: '+351 210 000 000' },
      { id: 2, type: EMAIL, contact: 'apoio@morv.example' },
    ],
  },
  {
    PT: { title: 'Perda ou roubo de cartões', description: 'Ligue de imediato, também do estrangeiro' },
    EN: { title: 'Lost or stolen cards', description: 'Call at once, from abroad too' },
    contacts: [{ id: 3, type: PHONE, contact: '+351 210 000 111' }],
  },
  {
    PT: { title: 'Sede' },
    EN: { title: 'Head office' },
    contacts: [{ id: 4, type: OTHER, contact: headOffice.slice(2, 4).join(', ') }],
  },
]

function institutional({ state, query, language }: Call): InstitutionalReply {
  requireDatabase(state, query)
  // Spreading `page[language]` puts the title and description beside the id, so the reply holds
  // one language only.
  return { list: pages.map((page, index) => ({ id: index + 1, ...page[language] })), site: 'https://example.com' }
}

async function news({ state, query, language }: Call): Promise<NewsReply> {
  requireDatabase(state, query)
  // Gives the picture as a data URL under the same id that its article names, which is how a
  // client joins the two lists.
  const picture = async (id: string) => {
    // Resolved from this module and not from the working directory, so it does not matter where
    // the process is started.
    const file = new URL(`../pictures/news/${id}.jpg`, import.meta.url)
    return { id, image: `data:image/jpeg;base64,${await readFile(file, 'base64')}` }
  }
  // Dates are counted back from the day of `state`, so the news keeps its age whenever it is asked
  // for. An article without a picture adds nothing to `images`, because `flatMap` flattens the
  // empty array away: four articles give three images. If one file cannot be read, `Promise.all`
  // rejects and the whole reply fails.
  return {
    news: articles.map(({ daysAgo, imageId, ...texts }, index) => ({
      id: index + 1,
      ...texts[language],
      source: 'Morv',
      date: addDays(today(state), -daysAgo),
      imageId,
    })),
    images: await Promise.all(articles.flatMap(({ imageId }) => imageId ?? []).map(picture)),
  }
}

function bankContacts({ query, language }: Call): BankContactsReply {
  // The channel must be given, but its value does not alter the reply.
  requireText(query, 'channel')
  // Ids count from 1 and `order` from 0, so the first group has id 1 and order 0. The rest pattern
  // takes the contacts out first, leaving only the two languages to choose from.
  return {
    data: {
      contacts: groups.map(({ contacts, ...texts }, index) => ({
        id: index + 1,
        order: index,
        state: true,
        ...texts[language],
        contacts,
      })),
      types: [
        { id: PHONE, type: 'phone', description: 'Telefone' },
        { id: EMAIL, type: 'email', description: 'E-mail' },
        { id: OTHER, type: 'others', description: 'Outros' },
      ],
    },
  }
}

/**
 * These handlers take a plain `Call` and read no customer or session, which an open route must be
 * able to do without.
 */
export const informationRoutes: Route[] = [
  { method: 'GET', path: 'app/configuration/institutional', open: true, answer: institutional },
  { method: 'GET', path: 'app/configuration/news', open: true, answer: news },
  { method: 'GET', path: 'app/configuration/contacts', open: true, answer: bankContacts },
]
