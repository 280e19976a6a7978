import type { CategoriesReply, MovementCategory } from '@/api/records/movements'

const named = (id: number, name: string) => ({ id, name, description: name.replaceAll('-', ' ') })

const category = (
  id: number,
  name: string,
  defaultSubcategory: number,
  subcategories: Record<number, string>,
): MovementCategory => ({
  ...named(id, name),
  defaultSubcategory,
  subcategories: Object.entries(subcategories).map(([key, subcategory]) => named(Number(key), subcategory)),
})

export const getUserCategories = {
  expenses: {
    defaultCategory: 2,
    items: [
      category(1, 'food', 1, { 1: 'others', 2: 'restaurant', 3: 'supermarket' }),
      category(2, 'transportation', 5, {
        4: 'fuel',
        5: 'single-tax-circulation',
        6: 'other',
        7: 'social-passes-public-transportation',
        8: 'tolls-parking',
        9: 'car-payments',
        10: 'auto-insurance',
        11: 'repairs',
      }),
      category(3, 'home', 13, {
        12: 'water',
        13: 'home-decoration-equipment',
        14: 'electricity',
        15: 'gas',
        16: 'imi-sewage-fees',
        17: 'other',
        18: 'house-condominium-features',
        19: 'life-insurance-associate-credit',
        20: 'domestic-services',
        21: 'television-internet-telephone',
      }),
      category(4, 'miscellaneous', 24, {
        22: 'consumer-credit',
        23: 'taxes-pension-funds-other-taxes',
        24: 'withdrawals-checks-paid',
        25: 'foreign-visa-movements',
        26: 'other',
        27: 'gifts',
      }),
      category(5, 'education-professional-expenses', 31, {
        28: 'education-training',
        29: 'tuition',
        30: 'books-school-supplies',
        31: 'other',
        32: 'professional-union-quotas',
      }),
      category(6, 'leisure-tourism', 33, {
        33: 'pets',
        34: 'sports-equipment',
        35: 'gambling',
        36: 'shows-cultural-activities',
        37: 'hotels-travel',
        38: 'newspapers-magazines-tobacco',
        39: 'books-disks-movies',
        40: 'other',
      }),
      category(7, 'health-personal-care', 42, {
        41: 'consultations-hospital-expenses',
        42: 'aesthetics',
        43: 'pharmacy',
        44: 'other',
        45: 'reimbursement-expenses',
        46: 'health-life-insurance',
      }),
      category(8, 'clothing-shoes', 48, { 47: 'accessories', 48: 'footwear', 49: 'other', 50: 'clothing' }),
    ],
  },
  revenue: {
    defaultCategory: 9,
    items: [
      category(9, 'miscellaneous', 53, {
        51: 'checking-deposit',
        52: 'cash-deposit',
        53: 'interest-dividends',
        54: 'other',
        55: 'unclassified-revenue',
        56: 'rent',
      }),
      category(10, 'salary-pensions', 57, { 57: 'salary', 58: 'other', 59: 'pensions' }),
    ],
  },
} satisfies CategoriesReply['categories']
