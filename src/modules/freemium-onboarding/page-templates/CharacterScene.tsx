import { DSImage } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

/** The character at the foot of the page, behind all else. */
export function CharacterScene({ source }: { source: ImageSourcePropType }) {
  return (
    <View style={styles.scene}>
      <DSImage source={source} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 5 / 6, width: '100%' },
  scene: { bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
