import BackHeader from '@/ui/screen/BackHeader'

export function DChecksRequestHeader() {
  return <BackHeader testID="requestChecks" titleId="checks.request.header" />
}

export function DChecksCancelHeader({ isLot }: { isLot: boolean }) {
  return <BackHeader testID="checksCancelHeader" titleId={`checks.cancel.${isLot ? 'lot' : 'single'}.header`} />
}
