import { Image, StyleSheet } from 'react-native'

export function NewsPicture({ uri }: { uri: string }) {
  return <Image aria-hidden testID="newsPicture" source={{ uri }} resizeMode="cover" style={styles.picture} />
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 1.57 } })
