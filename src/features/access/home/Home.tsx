import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { hasUsableConfig, startup } from '@/features/access/startup/startup'
import { splash } from '@/platform/splash'
import { useIsConnected } from '@/platform/useIsConnected'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { publicBackground } from '@/ui/screen/publicBackground'
import Scene from '@/ui/screen/Scene'
import { BankUnreachable } from './BankUnreachable'
import { BrandScreen } from './BrandScreen'
import { DOnboardScene } from './OnboardScene'
import { StartFailed } from './StartFailed'
import { DUpdateScreen } from './UpdateScreen'
import { DWelcomeScene } from './WelcomeScene'

const Welcome = Scene(DWelcomeScene, publicBackground)
const Onboard = Scene(DOnboardScene)

/** Runs the start-up once the network is there, at launch and after every logout, and shows what follows from it. */
export function DHomeContainer() {
  const dispatch = useAppDispatch()
  const isConnected = useIsConnected()
  const isConfigured = useAppSelector(hasUsableConfig)
  const hasProfiles = useAppSelector(state => state.profiles.items.length > 0)
  const isBankUnreachable = useAppSelector(state => state.bank.retryStartup)
  const [stage, setStage] = useState<'starting' | 'outdated' | 'done'>('starting')
  const isStarting = stage === 'starting'
  const hasFailed = stage === 'done' && (!isConfigured || isBankUnreachable)

  useEffect(() => {
    if (!isStarting || !isConnected) return
    let isCurrent = true
    dispatch(startup()).then(mustUpdate => isCurrent && setStage(mustUpdate ? 'outdated' : 'done'))
    // A phone counts as connected until it says otherwise, so a start without network may have left.
    return () => {
      isCurrent = false
    }
  }, [dispatch, isStarting, isConnected])

  useEffect(() => {
    if (!isStarting || !isConnected) splash.hide()
  }, [isStarting, isConnected])

  const retry = () => setStage('starting')

  // What failed without a network waits for it, and not for a press.
  useEffect(() => {
    if (hasFailed && !isConnected) setStage('starting')
  }, [hasFailed, isConnected])

  function started() {
    if (stage === 'outdated') return <DUpdateScreen />
    if (!isConfigured) return <StartFailed onRetry={retry} />
    return (
      <>
        <View style={styles.fill}>{hasProfiles ? <Welcome /> : <Onboard />}</View>
        {isBankUnreachable && <BankUnreachable onRetry={retry} />}
      </>
    )
  }

  if (isStarting) return <BrandScreen />
  return (
    <View testID="home" style={styles.fill}>
      {started()}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
