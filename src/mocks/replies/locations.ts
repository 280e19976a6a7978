/**
 * Gives three branches with their contact details, the first also on its own in a shorter form.
 * The helper puts `name` before the @ of the e-mail, so it takes plain lower-case text, such as
 * 'baia' for 'Agência da Baía'.
 */
const contacts = (name: string, primaryNumber: string) => ({
  primaryNumber,
  businessHours: '08h30-15h00',
  primaryEmail: `${name}@bank.example`,
})

export const location = {
  name: 'Agência Central',
  address: { street: 'Avenida do Mar, 1' },
  manager: 'Paulo Reis',
  contacts: { ...contacts('central', '210000001'), fax: '210000009' },
}

/**
 * The nested spreads keep the street and the fax: `...location` copies one level only, so a bare
 * `address` or `contacts` would replace the whole object. `as const` makes this a tuple, so
 * `list[0]` has its own exact type.
 */
export const list = [
  {
    ...location,
    description: 'Junto ao mercado',
    address: { ...location.address, city: 'Lisboa', country: 'Portugal' },
    contacts: {
      ...location.contacts,
      secondaryNumber: '210000002',
      serviceNumber: '210000003',
      secondaryEmail: 'apoio@bank.example',
    },
  },
  {
    name: 'Agência da Ribeira',
    address: { street: 'Cais Novo, 20' },
    manager: 'Sara Melo',
    contacts: contacts('ribeira', '220000002'),
  },
  {
    name: 'Agência da Baía',
    address: { street: 'Rua da Baía, 3' },
    manager: 'Nuno Vaz',
    contacts: contacts('baia', '280000003'),
  },
] as const
