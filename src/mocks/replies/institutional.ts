/*
 * Holds two fixed texts and a site link, checked against the reply type while keeping their
 * literal types.
 */
import type { InstitutionalReply } from '@/api/records/informations'

export const getInstitutional = {
  list: [
    { id: '0', title: 'Quem somos', description: 'Um banco próximo das famílias e das empresas.' },
    { id: '1', title: 'A nossa missão', description: 'Guardar as poupanças de quem confia em nós.' },
  ],
  site: 'https://bank.example',
} as const satisfies InstitutionalReply
