import { useEffect, useState } from 'react'
import { getAds } from '@/features/public/informations/actions'
import { getAdsImages } from '@/features/public/informations/selectors'
import { useIsFocused } from '@/navigation/hooks'
import { useIsConnected } from '@/platform/useIsConnected'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { lazy } from '@/utils/lazy'

const AdsModal = lazy(() => import('@/features/public/informations/AdsModal'), { Failed: () => null })

/** Loads the bank's advertising and shows it once: not again after a logout, unless there is more or less of it. */
export function Advertising({ isAllowed }: { isAllowed: boolean }) {
  const dispatch = useAppDispatch()
  const ads = useAppSelector(getAdsImages)
  const isConnected = useIsConnected()
  const isFocused = useIsFocused()
  const [seen, setSeen] = useState(ads.length)

  useEffect(() => {
    if (isAllowed) dispatch(getAds())
  }, [dispatch, isAllowed])

  if (ads.length === 0) return null
  return (
    <AdsModal
      ads={ads}
      isModalVisible={ads.length !== seen && isAllowed && isConnected && isFocused}
      onModalClose={() => setSeen(ads.length)}
    />
  )
}
