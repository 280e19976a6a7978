import { useTheme } from '@/theme/Provider'
import LinearGradient from '@/ui/base/LinearGradient'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import Specimen from '../Specimen'

const button = (name: string, color: 'dark' | 'white' = 'dark') => (
  <IconButton name={name} color={color} noBackground noGutter onPress={() => {}} testID={name} />
)

const title = (text: string, color: 'dark' | 'white' = 'dark') => <Header.Title color={color}>{text}</Header.Title>

export default function Headers() {
  const { inkOnGradient } = useTheme()
  const height = useHeaderHeight()
  return (
    <>
      <Specimen label="On the gradient" flush gradient>
        <Header headerLeft={button('chevron-left', inkOnGradient)} headerRight={button('search', inkOnGradient)}>
          {title('Transfers', inkOnGradient)}
        </Header>
      </Specimen>
      <Specimen label="Uneven sides, a long title" flush>
        <Header headerLeft={<Header.Action title="Back" arrow position="left" testID="back" />}>
          {title('Cards')}
        </Header>
        <Header headerLeft={button('chevron-left')}>{title('Scheduled and recurring national transfers')}</Header>
      </Specimen>
      <Specimen label="As tall as its content" flush>
        <Header
          disableHeader
          headerLeft={button('cross')}
          headerRight={<Header.Action title="Next" arrow testID="next" />}
        />
      </Specimen>
      <Specimen label="Animated: clear, then darkened" flush>
        <Header.Animated
          opacity={0}
          touchable={-height}
          headerLeft={button('chevron-left')}
          headerRight={button('search')}
        >
          {title('Branches')}
        </Header.Animated>
        <Header.Animated opacity={0.5} touchable={0} headerLeft={button('chevron-left')} headerRight={button('search')}>
          {title('Branches')}
        </Header.Animated>
      </Specimen>
      <Specimen label="Gradients" row>
        {(['primary', 'secondary', 'tertiary'] as const).map(gradient => (
          <LinearGradient key={gradient} gradient={gradient} style={{ flex: 1, height: 64, borderRadius: 8 }} />
        ))}
      </Specimen>
    </>
  )
}
