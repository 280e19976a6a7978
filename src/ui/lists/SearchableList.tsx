import { type ComponentProps, type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import SearchField from '@/ui/form/SearchField'

type Props = {
  onChangeText: (query: string) => void
  /** Drawn during a search. */
  ListComponent?: ReactNode
  /** Drawn before a search, and after it is cancelled. */
  FilterComponent?: ReactNode
  listTitle?: string
  /** When there are any, `lastResults` draws them while the query is empty. */
  lastSearches?: readonly unknown[]
  lastResults?: (pick: (search: { name: string }) => void) => ReactNode
  searchFieldProps?: Partial<ComponentProps<typeof SearchField>>
  /** Starts with the keyboard up. */
  focused?: boolean
  onCancel?: () => void
}

export function DSearchableList({
  onChangeText,
  ListComponent,
  FilterComponent,
  listTitle,
  lastSearches = [],
  lastResults,
  searchFieldProps,
  focused: autoFocus = false,
  onCancel,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const [focused, setFocused] = useState(autoFocus)
  const [value, setValue] = useState('')
  const showsLastSearches = lastSearches.length > 0 && value === ''
  const focus = () => setFocused(true)

  function change(query: string) {
    setValue(query)
    onChangeText(query)
  }

  function pick({ name }: { name: string }) {
    Keyboard.dismiss()
    setValue(name)
  }

  function cancel() {
    setFocused(false)
    onCancel?.()
  }

  return (
    <View style={[style.page, style.parent]}>
      <SearchField
        resettable
        placeholder={intl.formatMessage({ id: 'app.search' })}
        cancelButtonText={intl.formatMessage({ id: 'app.cancel' })}
        onCancel={cancel}
        inputProps={{ onClear: focus, textInputProps: { autoFocus, value, onFocus: focus, onChangeText: change } }}
        style={style.field}
        {...searchFieldProps}
      />
      {focused ? (
        <View style={style.content}>
          {listTitle ? (
            <Text role="heading" type="caption" color="dark-light" style={style.caption}>
              {(showsLastSearches ? intl.formatMessage({ id: 'app.lastSearches' }) : listTitle).toUpperCase()}
            </Text>
          ) : null}
          {showsLastSearches ? lastResults?.(pick) : ListComponent}
        </View>
      ) : (
        FilterComponent
      )}
    </View>
  )
}
DSearchableList.displayName = 'List.Searchable'

const styles = (theme: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.color('dark', 'lightest') },
    field: { marginHorizontal: spacings.sm, marginVertical: spacings.xs },
    content: { flex: 1 },
    caption: { marginHorizontal: spacings.sm, marginVertical: spacings.xs },
  })

export default inject(DSearchableList, styles)
