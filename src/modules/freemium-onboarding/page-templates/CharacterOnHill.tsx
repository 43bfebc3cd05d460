import { DSImage, DSScreenColumn } from 'design-system';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

const ASPECT_RATIO = 5 / 6;

/** Stands at the foot of the page, as wide as the page, or smaller where a long text leaves it less room. */
export function CharacterOnHill({ source }: { source: ImageSourcePropType }) {
  const { width } = useWindowDimensions();
  const maxHeight = Math.min(width, DSScreenColumn.maxWidth) / ASPECT_RATIO;
  return (
    <View style={styles.room}>
      <View style={[styles.scene, styles.land, { maxHeight }]}>
        <DSImage source={source} resizeMode="stretch" style={styles.edge} />
      </View>
      <DSImage source={source} style={[styles.scene, styles.picture, { maxHeight }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', flexGrow: 1, minHeight: 230, pointerEvents: 'none' },
  // The sky of the picture may lie behind the text.
  scene: { bottom: 0, height: '119%', position: 'absolute' },
  picture: { aspectRatio: ASPECT_RATIO },
  // Beside the picture the land goes on: that is the picture's left edge, drawn out.
  land: { left: 0, overflow: 'hidden', right: 0 },
  edge: { height: '100%', transform: [{ scaleX: 2000 }], transformOrigin: 'left', width: '100%' },
});
