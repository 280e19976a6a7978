import { useSyncExternalStore } from 'react'
import { connectivity } from '@/platform/connectivity'

export const useIsConnected = () => useSyncExternalStore(connectivity.subscribe, connectivity.isConnected)
