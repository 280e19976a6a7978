import { useState } from 'react'
import { AccessibilityInfo, type HostInstance, Text as NativeText, TextInput } from 'react-native'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation } from '@/navigation/hooks'
import Modal from '@/ui/layers/Modal'
import Announcement from './Announcement'
import { lastPressed } from './lastPressed'
import { InReadingLayer, useReadingLayer } from './readingLayers'
import Text from './Text'
import Title, { useTitleRef } from './Title'
import Touchable from './Touchable'

const heard: unknown[] = []
const opener = Object.assign({ isConnected: true } as HostInstance, { props: { children: 'opener' } })

/** Opens and closes without a press of which the kit hears. */
function Question() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <NativeText testID="returnKey" onPress={() => setOpen(true)} />
      <Modal modalVisible={isOpen} aria-label="Question">
        <NativeText testID="answer" onPress={() => setOpen(false)} />
      </Modal>
    </>
  )
}

function First() {
  const { navigate } = useNavigation()
  const [panel, setPanel] = useState<'titled' | 'labelled'>()
  const [hasMenu, setMenu] = useState(false)
  const [hasPart, setPart] = useState(false)
  const part = useTitleRef()
  const link = (testID: string, onPress: () => void) => (
    <Touchable.Opacity
      testID={testID}
      onPress={() => {
        lastPressed.set(opener)
        onPress()
      }}
    />
  )
  return (
    <>
      <Title>{hasPart ? 'First with a part' : 'First'}</Title>
      {link('forward', () => navigate('SampleSecond'))}
      {link('open', () => setPanel('titled'))}
      {link('openLabelled', () => setPanel('labelled'))}
      {link('menu', () => setMenu(!hasMenu))}
      <NativeText testID="part" onPress={() => setPart(!hasPart)} />
      {hasPart && <NativeText ref={part}>Part</NativeText>}
      <Question />
      <InReadingLayer value={useReadingLayer(hasMenu)}>
        <Title>Menu</Title>
      </InReadingLayer>
      <Modal modalVisible={Boolean(panel)} aria-label="Name">
        {panel === 'titled' && <Title>Panel</Title>}
        {link('close', () => setPanel(undefined))}
        {link('goOn', () => {
          setPanel(undefined)
          navigate('SampleSecond')
        })}
      </Modal>
    </>
  )
}

function Second() {
  const { goBack } = useNavigation()
  return (
    <>
      <Title>Second</Title>
      <Text role="heading">Section</Text>
      <Announcement role="status" says="Nothing here" />
      <Touchable.Opacity testID="back" onPress={goBack} />
      <Question />
    </>
  )
}

async function open() {
  await renderScreens(createStackNavigator({ SampleFirst: { screen: First }, SampleSecond: { screen: Second } }))
  await settle()
}

beforeEach(() => {
  heard.length = 0
  jest
    .mocked(AccessibilityInfo.sendAccessibilityEvent)
    .mockImplementation(place => void heard.push(Reflect.get(place, 'props').children))
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mockImplementation(text => void heard.push(`"${text}"`))
})

test.each([
  {
    name: 'a new screen, and says what came up there after it',
    presses: ['forward'],
    says: ['Second', '"Nothing here"'],
  },
  { name: 'one that is gone back to', presses: ['forward', 'back'], says: ['Second', '"Nothing here"', 'First'] },
  { name: 'a panel, and back to what opened it', presses: ['open', 'close'], says: ['Panel', 'opener'] },
  { name: 'a screen to which a panel leads', presses: ['open', 'goOn'], says: ['Panel', 'Second', '"Nothing here"'] },
  { name: 'a panel that has only a name', presses: ['openLabelled'], says: ['"Name"'] },
  {
    name: 'the title again after a panel that no press there has opened',
    presses: ['forward', 'returnKey', 'answer'],
    says: ['Second', '"Nothing here"', '"Question"', 'Second'],
  },
  {
    name: 'the panel below one that came by itself',
    presses: ['menu', 'returnKey', 'answer'],
    says: ['Menu', '"Question"', 'Menu'],
  },
  {
    name: 'what names a part that comes later, and says the title that changes as it goes',
    presses: ['part', 'part', 'returnKey', 'answer'],
    says: ['Part', '"First"', '"Question"', 'First'],
  },
  {
    name: 'the menu anew, after a panel has opened above it',
    presses: ['menu', 'open', 'close', 'menu', 'menu'],
    says: ['Menu', 'Panel', 'opener', 'opener', 'Menu'],
  },
])('a screen reader is led to $name', async ({ presses, says }) => {
  await open()
  expect(heard.splice(0)).toEqual(['First'])
  for (const testID of presses) {
    await press(testID)
    await settle()
  }
  expect(heard).toEqual(says)
})

test('a screen reader stays with the field that has the focus', async () => {
  await open()
  heard.length = 0
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(opener)
  await press('open')
  await settle()
  expect(heard).toEqual([])
})
