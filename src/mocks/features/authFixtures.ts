import type { LoginReply } from '@/api/records/login'
import type { KeepAliveReply } from '@/api/records/system'
import { normalizeLogin } from '@/features/access/auth/actions'
import { loginReply } from '../samples'

const reply = loginReply({
  token: `Bearer ${'sample-token-0'.repeat(8).slice(0, 107)}`,
  showPreLoginBalance: true,
  numberOfConfirmationDigits: 4,
  lastLogin: '2020-07-28T14:04:34Z',
  channel: 'INT',
  renameUsername: false,
  photo: '',
  confirmationType: 'confirmationKey',
})

const login = (raw: LoginReply) => ({ raw, normalized: normalizeLogin(raw) })

export const authFixtures = {
  loginPassword: login({ ...reply, hasPin: true }),
  loginFingerprint: login({ ...reply, hasPin: true }),
  loginPin: login(reply),
  keepAlive: { raw: { keepAlive: { situation: '', description: '' } } satisfies KeepAliveReply },
}
