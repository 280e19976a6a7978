/*
 * Collects the files for the documents that the store lists as required or optional. The lists are
 * copied into the form with no files in them, each DocumentItem writes its own files back, and
 * both lists then join the params for the summary.
 */
import type { OpenAccountDocumentType } from '@/api/records/openAccount'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import Step from '@/ui/form/Step'
import type { Documents } from '../types'
import { useStepHeader } from '../useStepHeader'
import { hasFile } from './attachments'
import DocumentItem from './DocumentItem'

/**
 * hasFile reads the length of files, so every entry needs a list from the start.
 */
const withoutFiles = (types: OpenAccountDocumentType[]) => types.map(type => ({ ...type, files: [] }))

export default function DOpenAccountStepTwo() {
  const { navigate } = useNavigation()
  const params = useParams<'OpenAccountStepTwo'>()
  const { requiredFiles, optionalFiles } = useAppSelector(state => state.openAccount)
  usePreload('OpenAccountSummary')

  // Going on takes a file for each required document; with none required, every is true at once
  // and the step is open. A change is written by its path, so the first optional document sets
  // optionalFiles.0.files.
  return (
    <Step<Documents>
      {...useStepHeader('documents')}
      initialValues={{ requiredFiles: withoutFiles(requiredFiles), optionalFiles: withoutFiles(optionalFiles) }}
      disableSubmit={values => !values.requiredFiles.every(hasFile)}
      onSubmit={documents => navigate('OpenAccountSummary', { ...params, ...documents })}
    >
      {({ values, setFieldValue }) =>
        (['requiredFiles', 'optionalFiles'] as const).map(list =>
          values[list].map((entry, index) => (
            <DocumentItem
              key={entry.id}
              entry={entry}
              optional={list === 'optionalFiles'}
              onFileChange={files => setFieldValue(`${list}.${index}.files`, files)}
            />
          )),
        )
      }
    </Step>
  )
}
