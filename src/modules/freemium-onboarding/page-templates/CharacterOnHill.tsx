import { DSImage, DSScreenColumn } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

const ASPECT_RATIO = 5 / 6;
/**
 * Room for one button below the character. If there are more, the picture moves up, or else they would cover
 * the character's mouth.
 */
const ROOM_FOR_BUTTON = 100;
/** If there is less room, the character is hidden: only its leaves would show above the button. */
const LEAST_HEIGHT = 160;

interface Props {
  source: ImageSourcePropType;
  /** Height of the buttons, which lie over the grass. */
  buttonsHeight: number;
}

/**
 * Shows the character at the bottom of the page. The picture is as wide as the page, or smaller if a long
 * text leaves less room.
 */
export function CharacterOnHill({ source, buttonsHeight }: Props) {
  const { width } = useWindowDimensions();
  const maxHeight = Math.min(width, DSScreenColumn.maxWidth) / ASPECT_RATIO;
  const [hillHeight, setHillHeight] = useState(Infinity);
  const lift = Math.max(0, buttonsHeight - ROOM_FOR_BUTTON);
  // Keeps the text above from ending under the buttons.
  const minHeight = useIsLowWindow() ? buttonsHeight : 230;
  return (
    <View style={[styles.room, { minHeight, paddingBottom: lift }]}>
      <View style={[styles.land, { height: lift + 1 }]}>
        <DSImage source={source} resizeMode="stretch" style={styles.ground} />
      </View>
      <View onLayout={({ nativeEvent }) => setHillHeight(nativeEvent.layout.height)} style={styles.hill}>
        <View style={[styles.scene, styles.land, { maxHeight }]}>
          <DSImage source={source} resizeMode="stretch" style={styles.edge} />
        </View>
        {hillHeight < LEAST_HEIGHT ? null : (
          <DSImage source={source} style={[styles.scene, styles.picture, { maxHeight }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, pointerEvents: 'none' },
  hill: { alignItems: 'center', flexGrow: 1 },
  // Higher than its container: the sky of the picture may lie behind the text.
  scene: { bottom: 0, height: '119%', position: 'absolute' },
  picture: { aspectRatio: ASPECT_RATIO },
  // Continues the landscape beside and below the picture, by stretching the picture's edge.
  land: { bottom: 0, left: 0, overflow: 'hidden', position: 'absolute', right: 0 },
  edge: { height: '100%', transform: [{ scaleX: 2000 }], transformOrigin: 'left', width: '100%' },
  ground: { height: '100%', transform: [{ scaleY: 2000 }], transformOrigin: 'bottom', width: '100%' },
});
