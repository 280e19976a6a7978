import type { BankContactsReply } from '@/api/records/contacts'

export const getContacts = {
  data: {
    contacts: [
      {
        id: 2,
        title: 'Apoio ao cliente',
        description: 'Todos os dias, a qualquer hora',
        order: 0,
        state: true,
        accessType: true,
        contacts: [
          { id: 1, contact: '+351 210000000', type: 1 },
          { id: 2, contact: 'apoio@bank.example', type: 2 },
        ],
      },
    ],
    types: [
      { id: 2, type: 'email', description: 'Email Address' },
      { id: 3, type: 'others', description: 'Other Type' },
      { id: 1, type: 'phone', description: 'Phone Number' },
    ],
  },
} as const satisfies BankContactsReply
