import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

export type AccordionProps<Section> = {
  sections: readonly Section[]
  header: (section: Section) => ReactNode
  content?: (section: Section) => ReactNode
  startsOpen?: boolean
}

/** All sections start closed, unless told otherwise, and any number of them may be open. */
export default function Accordion<Section>({ sections, header, content, startsOpen = false }: AccordionProps<Section>) {
  return sections.map((section, index) => (
    <Fold
      // biome-ignore lint/suspicious/noArrayIndexKey: a section may be any value, and the list doesn't change
      key={index}
      testID={`section${index}`}
      header={header(section)}
      content={content?.(section)}
      startsOpen={startsOpen}
    />
  ))
}

type FoldProps = { header: ReactNode; content: ReactNode; startsOpen: boolean; testID: string }

function Fold({ header, content, startsOpen, testID }: FoldProps) {
  const theme = useTheme()
  const [open, setOpen] = useState(startsOpen)

  return (
    <View style={{ borderBottomWidth: 1, borderColor: theme.color('dark', 'lighter') }}>
      <Touchable.WithoutFeedback
        testID={testID}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={styles.header}
      >
        <View style={styles.title}>{header}</View>
        {content ? <Icon name="chevron-down" size="xxs" color="dark-light" style={open && styles.turned} /> : null}
      </Touchable.WithoutFeedback>
      {open && content}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacings.xs,
    minHeight: minimumTarget,
    paddingVertical: spacings.xs,
  },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
})
