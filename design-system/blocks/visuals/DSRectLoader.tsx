import { StyleSheet, View } from 'react-native';

import { LoopingMotion } from '../../motion/LoopingMotion';
import { hexToRGBA } from '../screen/hex-to-rgba';
import { DSColors } from '../tokens/colors';
import { LinearGradient } from '../utils/LinearGradient';

const ROUND_MS = 2000;
const clear = hexToRGBA(DSColors.surfaceQuaternary, 0);

/** A loading placeholder that fills its parent. */
export function DSRectLoader() {
  return (
    <View style={styles.rectangle}>
      <LoopingMotion motion="pass" duration={ROUND_MS} style={StyleSheet.absoluteFill}>
        <LinearGradient
          towards="right"
          colors={[clear, DSColors.surfaceQuaternary, clear]}
          style={styles.highlight}
        />
      </LoopingMotion>
    </View>
  );
}

const styles = StyleSheet.create({
  rectangle: {
    alignSelf: 'stretch',
    backgroundColor: DSColors.surfaceTertiary,
    // In percent, so that the corners grow with the box.
    borderRadius: '4%',
    flex: 1,
    overflow: 'hidden',
  },
  highlight: { flex: 1 },
});
