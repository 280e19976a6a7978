import type { ReactNode } from 'react'
import { useAppSelector } from '@/reducers/hooks'

type Props = { featureKey?: string; children: ReactNode }

export function DFeatureToggle({
  features,
  featureKey = 'enabled',
  children,
}: Props & { features: Record<string, unknown> | undefined }) {
  return features?.[featureKey] ? children : null
}

/** Draws its children only where the remote configuration switches the feature on. */
export default function FeatureToggle(props: Props) {
  return <DFeatureToggle {...props} features={useAppSelector(state => state.system.config.features)} />
}
