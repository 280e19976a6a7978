/*
 * Shows the logo in several sizes, the hexagon pattern at two heights on the gradient, and the
 * scene background.
 */
import { StyleSheet, View } from 'react-native'
import HexagonPattern from '@/icons/HexagonPattern'
import LogoMark from '@/icons/LogoMark'
import LogoWordmark from '@/icons/LogoWordmark'
import SceneBackground from '@/icons/SceneBackground'
import Icon from '@/ui/base/Icon'
import Specimen from '../Specimen'

export default function BrandArt() {
  // The pattern comes before the wordmark so that the wordmark is painted over it.
  return (
    <>
      <Specimen label="Logo" row>
        <LogoMark width={80} height={80} />
        <Icon name="logo-morv" size="lg" color="primary" />
        <Icon name="logo-morv" />
        <LogoWordmark width={140} height={40} fill="primary" />
      </Specimen>
      <Specimen label="Pattern behind a header" gradient flush style={styles.header}>
        <HexagonPattern type="header" />
      </Specimen>
      <Specimen label="Pattern behind a screen" gradient flush style={styles.screen}>
        <HexagonPattern />
        <View style={styles.wordmark}>
          <LogoWordmark width={140} height={40} />
        </View>
      </Specimen>
      <Specimen label="Scene background" flush style={styles.screen}>
        <SceneBackground />
      </Specimen>
    </>
  )
}

/**
 * The stages get explicit heights to stand in for a header and a full screen. The wordmark is
 * positioned absolutely, which takes it out of the flow, so it lies over the pattern instead of
 * below it.
 */
const styles = StyleSheet.create({
  header: { height: 160 },
  screen: { height: 720 },
  wordmark: { position: 'absolute', top: 48, alignSelf: 'center' },
})
