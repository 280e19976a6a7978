import { useSyncExternalStore } from 'react'
import { connectivity } from './connectivity'

export const useIsConnected = () => useSyncExternalStore(connectivity.subscribe, connectivity.isConnected)
