/**
 * The bank's own words among what its lists hold in Portuguese. Names, what customers write, and the descriptions of an
 * account's movements, which can be searched, stay as they are.
 */
const words = new Map(
  Object.entries({
    // Kinds of operations
    'Caixa automático': 'Cash machine',
    Carregamento: 'Recharge',
    'Débito em conta': 'Paid from the account',
    Comissão: 'Fee',
    Compra: 'Purchase',
    'Compra online': 'Online purchase',
    Mensal: 'Monthly',
    Pagamento: 'Payment',

    // Countries
    Alemanha: 'Germany',
    Brasil: 'Brazil',
    'Cabo Verde': 'Cape Verde',
    Espanha: 'Spain',
    'Estados Unidos': 'United States',
    França: 'France',
    Moçambique: 'Mozambique',
    'Reino Unido': 'United Kingdom',

    // Who can be paid, and for what
    Educação: 'Education',
    Energia: 'Energy',
    Ensino: 'Schools',
    Seguros: 'Insurance',
    Telecomunicações: 'Telecommunications',
    'Água e energia': 'Water and energy',
    '30 dias': '30 days',
    'Três meses': 'Three months',
    'Um mês': 'One month',

    // Deposits and loans
    'Depósito Flexível': 'Flexible Deposit',
    'Depósito de Taxa Fixa': 'Fixed-Rate Deposit',
    'Habitação Própria': 'Own home',

    // Customers
    'Cartão de Cidadão': 'Citizen card',
    Casada: 'Married',
    'Comércio por grosso': 'Wholesale',
    'Conservas de peixe': 'Canned fish',
    Independente: 'Independent',
    Portuguesa: 'Portuguese',
    Residente: 'Resident',
    'Sociedade por quotas': 'Private limited company',
    'Sociedades não financeiras': 'Non-financial companies',

    // Contacts
    'Apoio ao cliente': 'Customer support',
    Outros: 'Others',
    Telefone: 'Phone',
    'Todos os dias, 24 horas': 'Every day, 24 hours',
  }),
)

function translate(_: string, value: unknown) {
  if (typeof value !== 'string') return value
  return words.get(value) ?? value.replace(/^Compra com o cartão terminado em/, 'Purchase with the card ending in')
}

export const inEnglish = (reply: unknown): unknown => JSON.parse(JSON.stringify(reply ?? {}, translate))
