/*
 * Draws one document of the documents' step as a collapsible row, in which a file can be
 * photographed, picked, opened or deleted. The attachment itself belongs to the form: this
 * component reads it from entry.files and reports a change through onFileChange. A picked file and
 * a photo both end in attach, which makes the copy and then hands over the new list. While that
 * goes on, isBusy holds the step back, blocks the buttons and hides the old file.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ActivityIndicator, View } from 'react-native'
import { alertProblem } from '@/reducers/alertProblem'
import { useAppDispatch } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import { useGoneRef } from '@/ui/base/useGoneRef'
import Button from '@/ui/buttons/Button'
import UploadImage, { type UploadResult } from '@/ui/form/UploadImage'
import { useHold } from '@/ui/form/useHold'
import Collapse from '@/ui/lists/Collapse'
import type { DocumentEntry, OpenAccountAttachment } from '../types'
import { type Picked, pickFile, resizeConfig, toAttachment } from './attachments'
import { DOpenAccountDocumentOpener } from './DocumentOpener'

/**
 * onFileChange takes the whole new list and not an addition: one attachment replaces what was
 * there, and an empty list deletes it.
 */
type Props = { entry: DocumentEntry; optional: boolean; onFileChange(files: OpenAccountAttachment[]): void }

/** One kind of document, which holds one attachment at most. */
function DOpenAccountDocumentItem({ entry, optional, onFileChange, theme, style }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const [isBusy, setBusy] = useState(false)
  // Else the document that is being replaced would be sent.
  useHold(isBusy)
  // Undefined as long as nothing is attached; the header and the content both go by this.
  const [attachment] = entry.files
  // A file from a slow line may outlive the flow, which takes its copies along when it ends.
  const gone = useGoneRef()

  // Takes a photo that is ready or the promise of a pick. Busy is set before the first await, so
  // that the step is already held while the picker is open.
  async function attach(source: Picked | Promise<Picked | undefined>) {
    setBusy(true)
    try {
      // The pick is undefined when it was cancelled, and the old attachment then stays. The check
      // for gone has to come before toAttachment, since that writes a copy that nothing would
      // clear away once the flow has ended.
      const picked = await source
      if (picked && !gone.current) onFileChange([await toAttachment(picked)])
    } catch {
      // Reached when picking, reading, resizing or copying fails. After the screen has gone there
      // is nobody to tell.
      if (!gone.current) dispatch(alertProblem('error.attachment'))
    } finally {
      // Runs after a cancelled or failed pick too; otherwise the step would stay held with nothing
      // left to wait for.
      setBusy(false)
    }
  }

  // A result without a file is reported at once and leaves the present attachment alone.
  const attachPhoto = (photo: UploadResult) =>
    photo.file === undefined ? dispatch(alertProblem('error.photo')) : attach(photo)

  // Builds both buttons, with the icon's name serving as testID too. They are disabled together,
  // so a second pick cannot overtake the first. With large text each takes the full width, and the
  // row wraps them one below the other.
  const source = (icon: string, label: 'photo' | 'file', onPress: () => void) => (
    <Button
      type="outline"
      testID={icon}
      iconLeft={icon}
      disabled={isBusy}
      about={entry.description}
      onPress={onPress}
      style={hasLargeText() ? style.whole : style.fill}
    >
      {intl.formatMessage({ id: `openAccount.upload.${label}` })}
    </Button>
  )

  // The header stays in view when the row is closed, so it carries the dot for an attached file
  // and the sign of work in progress. During a replacement both show, as the old file is still in
  // the form.
  const header = (
    <View style={style.row}>
      {attachment && (
        <View role="img" aria-label={intl.formatMessage({ id: 'openAccount.upload.attached' })} style={style.dot} />
      )}
      <Line
        beside={
          optional && (
            <View testID="optional" style={style.pill}>
              <Text type="captionsmall">{intl.formatMessage({ id: 'openAccount.optional' })}</Text>
            </View>
          )
        }
        style={style.fill}
      >
        <Text type="caption" numberOfLines={0}>
          {entry.description.toUpperCase()}
        </Text>
      </Line>
      {isBusy && <ActivityIndicator testID="attaching" color={theme.color('primary')} />}
    </View>
  )

  // The old file can be neither opened nor deleted while another is on its way. UploadImage
  // reports its own work through setBusy, so preparing a photo holds the step just as picking a
  // file does.
  const content = (
    <View style={style.content}>
      {attachment && !isBusy && (
        <View style={style.row}>
          <DOpenAccountDocumentOpener attachment={attachment}>{attachment.fileName}</DOpenAccountDocumentOpener>
          <Button
            type="link"
            testID="delete"
            about={entry.description}
            onPress={() => onFileChange([])}
            style={style.delete}
          >
            {intl.formatMessage({ id: 'openAccount.upload.delete' })}
          </Button>
        </View>
      )}
      <View style={[style.row, style.sources]}>
        <UploadImage
          title={entry.description}
          resizeConfig={resizeConfig}
          isRefreshing={setBusy}
          onUpload={attachPhoto}
        >
          {({ onPress }) => source('camera', 'photo', onPress)}
        </UploadImage>
        {source('arrow-to-top', 'file', () => attach(pickFile()))}
      </View>
    </View>
  )

  // The entry's id in the testID tells the rows apart: document '4' is found as document-4.
  return (
    <Collapse
      testID={`document-${entry.id}`}
      header={header}
      content={content}
      openIcon={<Icon name="chevron-down" size="xxxs" color="dark-light" />}
      closeIcon={<Icon name="chevron-up" size="xxxs" color="dark-light" />}
      headerStyle={style.header}
      style={style.item}
    />
  )
}
DOpenAccountDocumentItem.displayName = 'OpenAccount.DocumentItem'

/**
 * A function and not a fixed sheet, because some colours come from the theme in use.
 */
const styles = (theme: Theme) =>
  StyleSheet.create({
    item: { marginHorizontal: spacings.md, borderBottomWidth: 1, borderColor: theme.color('dark', 'lighter') },
    header: { paddingVertical: spacings.md },
    content: { rowGap: spacings.xs, paddingBottom: spacings.md },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
    fill: { flex: 1 },
    sources: { flexWrap: 'wrap', rowGap: spacings.xs },
    whole: { width: '100%' },
    dot: { minWidth: 10, minHeight: 10, borderRadius: 10, backgroundColor: theme.color('success') },
    pill: {
      paddingVertical: spacings.xxs,
      paddingHorizontal: spacings.xs,
      borderRadius: spacings.sm,
      backgroundColor: theme.color('dark', 'lighter'),
    },
    delete: { marginLeft: 'auto' },
  })

/**
 * inject supplies theme and style, so whoever renders this passes just the Props above.
 */
export default inject(DOpenAccountDocumentItem, styles)
