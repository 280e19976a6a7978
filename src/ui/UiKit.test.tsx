/*
 * Draws widgets from the kit's entry inside nothing but its theme provider, to show that they need
 * no store around them.
 */
import { render, screen } from '@testing-library/react-native'
import { FeatureToggle, Text, Theme } from './UiKit'

test('the entry alone is enough to draw themed and gated widgets, without a store', async () => {
  // The first toggle asks for the default key `enabled`, the second for `database`, which this
  // record lacks.
  const features = { enabled: true }
  await render(
    <Theme.Provider theme={Theme.mock}>
      <FeatureToggle features={features}>
        <Text role="heading" color="primary">
          Share
        </Text>
      </FeatureToggle>
      <FeatureToggle features={features} featureKey="database">
        <Text>Database</Text>
      </FeatureToggle>
    </Theme.Provider>,
  )
  expect(screen.getByRole('heading', { name: 'Share' })).toHaveStyle({ color: 'rgba(77,160,255,1)' })
  expect(screen.queryByText('Database')).toBeNull()
})
