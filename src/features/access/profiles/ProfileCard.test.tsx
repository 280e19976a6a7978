import { screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { DProfileCard } from './ProfileCard'

beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 18)))

test.each([
  { name: 'no last session', props: {}, reads: /^AAna Ferreira$/ },
  { name: "a greeting over the user's own letter", props: { message: 'Hello Ana' }, reads: /^AHello Ana$/ },
  { name: "today's time once", props: { time: new Date(2026, 4, 20, 9, 30) }, reads: /Last session09:30$/ },
  { name: 'an earlier day with its time', props: { time: new Date(2026, 4, 19, 9, 30) }, reads: /Yesterday 09:30$/ },
  { name: 'no database while the feature is off', props: { database: { name: 'Porto', id: '9' } }, reads: /Ferreira$/ },
])('it shows $name', async ({ props, reads }) => {
  await renderInApp(<DProfileCard name="Ana Ferreira" image="" {...props} />)
  expect(screen.getByTestId('profileCard')).toHaveTextContent(reads)
})
