import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { spacings } from '@/theme/spacings'
import LinearGradient from '@/ui/base/LinearGradient'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Alert from '@/ui/dialogs/Alert'
import GlobalError from '@/ui/dialogs/GlobalError'
import OfflineError from '@/ui/dialogs/OfflineError'
import Loader from '@/ui/layers/Loader'
import Modal from '@/ui/layers/Modal'
import Specimen from '../Specimen'

const modals = ['panel', 'flat', 'float'] as const
const alerts = ['notice', 'question', 'options', 'input', 'amount'] as const
const rootLayers = ['loader', 'offline', 'error'] as const

const nameRules = () => object({ input: string().required('This field is required') })
const noError = {}
const someError = { code: 999, message: 'Something went wrong', coreMessages: ['Please try again later.'] }

export default function Modals() {
  const [shown, show] = useState<(typeof modals | typeof alerts)[number]>()
  const [layer, showLayer] = useState<(typeof rootLayers)[number]>()
  const close = () => show(undefined)
  const answers = { onAccept: close, onDismiss: close }

  useEffect(() => {
    if (!layer) return
    const timer = setTimeout(() => showLayer(undefined), 3000)
    return () => clearTimeout(timer)
  }, [layer])

  const openers = <Name extends string>(names: readonly Name[], open: (name: Name) => void) =>
    names.map(name => (
      <Button key={name} type="outline" testID={`open-${name}`} onPress={() => open(name)}>
        {name}
      </Button>
    ))

  return (
    <>
      <Specimen label="Modal" row>
        {openers(modals, show)}
      </Specimen>
      <Specimen label="Alert" row>
        {openers(alerts, show)}
      </Specimen>
      <Specimen label="Over everything" row>
        {openers(rootLayers, showLayer)}
      </Specimen>

      <Modal modalVisible={shown === 'panel'} onModalClose={close} aria-label="Transfer">
        <Modal.Header label="TRANSFER" date="2026-05-20T14:32:00Z" onModalClose={close} />
        <View style={{ paddingHorizontal: spacings.md }}>
          <Text type="title">Rent for May</Text>
        </View>
        <Specimen label="Over this panel" row>
          {openers(rootLayers, showLayer)}
        </Specimen>
      </Modal>
      <Modal flat modalVisible={shown === 'flat'} onModalClose={close} aria-label="Filter">
        <Modal.Header label="FILTER" onModalClose={close} />
      </Modal>
      <Modal float modalVisible={shown === 'float'} onModalClose={close} aria-label="News">
        <LinearGradient style={{ flex: 1 }} />
      </Modal>

      <Alert
        {...answers}
        isVisible={shown === 'notice'}
        title="App Update"
        description="An update is required. Please update the app to enable login."
        acceptLabel="Update"
      />
      <Alert
        {...answers}
        isVisible={shown === 'question'}
        title="Are you sure you want to exit the session?"
        hasCancel
      />
      <Alert
        {...answers}
        isVisible={shown === 'options'}
        title="Scheduled transfer"
        description="Delete only the next transfer, or all that follow?"
        hasCancel
        optionLabel="Next one"
        onOptionPress={close}
        acceptLabel="All"
      />
      <Alert
        {...answers}
        isVisible={shown === 'input'}
        title="Customize"
        description="Give this account a name of your own."
        hasCancel
        hasInput
        showError
        defaultValue="Household"
        validationSchema={nameRules}
      />
      <Alert
        {...answers}
        isVisible={shown === 'amount'}
        title="Goal"
        hasCancel
        hasInput
        inputType="amount"
        defaultValue={1500}
        textInputProps={{ minimumFractionDigits: 0 }}
      />

      <Loader requests={layer === 'loader' ? ['SAMPLE'] : []} />
      <GlobalError error={layer === 'error' ? someError : noError} handler={() => showLayer(undefined)} />
      <OfflineError isInternetReachable={layer !== 'offline'} />
    </>
  )
}
