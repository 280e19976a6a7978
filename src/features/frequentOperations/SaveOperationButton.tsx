/*
 * Offers a bookmark button that asks for a name and then saves the order under it. The stage goes
 * from offered to naming, saving and saved, and falls back to offered when the prompt is dismissed
 * or the request fails. The permission and the request both come from the entry of savedLists for
 * the given kind.
 */
import { useState } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { object, string } from 'yup'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { useAppDispatch } from '@/reducers/hooks'
import IconButton from '@/ui/buttons/IconButton'
import Alert from '@/ui/dialogs/Alert'
import { useAttempt } from '@/ui/screen/useAttempt'
import { type FieldsToSave, type SavedKind, savedLists } from './actions'

/**
 * Trims before it requires, so a name of three spaces becomes empty and is refused. It is a
 * function because the message needs the current language.
 */
const nameRule = ({ intl }: { intl: IntlShape }) =>
  object({
    input: string()
      .trim()
      .required(intl.formatMessage({ id: 'app.form.validators.required' })),
  })

/**
 * A kind outside this list, taxesTransfer included, takes the texts of the payments.
 */
const transferKinds: SavedKind[] = ['internal', 'national', 'international']

/** For a status screen's `actions`: saves the order under a name. Without the right to that there is no button. */
export function SaveOperationButton({ kind, fields }: { kind: SavedKind; fields: FieldsToSave }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const [stage, setStage] = useState<'offered' | 'naming' | 'saving' | 'saved'>('offered')
  const { permissions, save } = savedLists[kind]
  // Must stay below the hooks, since React needs the same hooks in the same order at each render.
  if (!usePermissions().includes(permissions.save)) return null

  const texts = `${transferKinds.includes(kind) ? 'transfers' : 'payments'}.status.saveFrequentOperation` as const

  async function saveAs(name: string) {
    // Hides the prompt and disables the button, so the order can't be sent twice while the request
    // runs.
    setStage('saving')
    setStage((await attempt(dispatch(save(fields, name)))) ? 'saved' : 'offered')
  }

  return (
    <>
      <IconButton
        testID="bookmark"
        name="bookmark"
        size="md"
        color="primary"
        label={intl.formatMessage({ id: stage === 'saved' ? 'frequentOperations.saved' : 'app.save' })}
        disabled={stage === 'saving' || stage === 'saved'}
        onPress={() => setStage('naming')}
      />
      <Alert
        isVisible={stage === 'naming'}
        title={intl.formatMessage({ id: `${texts}.title` })}
        description={intl.formatMessage({ id: `${texts}.description` })}
        hasInput
        textInputProps={{ placeholder: intl.formatMessage({ id: `${texts}.placeholder` }), maxLength: 40 }}
        validationSchema={nameRule}
        showError
        hasCancel
        acceptLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        onAccept={saveAs}
        onDismiss={() => setStage('offered')}
      />
    </>
  )
}
