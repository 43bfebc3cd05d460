import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';

import { HapticRiveAnimation } from '../HapticRiveAnimation';

/** Lights up the edges of the screen, once. */
export function EdgeGlow() {
  const glow = useRef<RiveAnimationHandle>(null);
  useEffect(() => glow.current?.fireState(STATE_MACHINE, 'playEdgeGlow'), []);
  return (
    <View style={styles.layer}>
      <HapticRiveAnimation
        ref={glow}
        modelName={RiveModelNames.CoreLoop}
        artboardName="EdgeGlow"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { inset: 0, pointerEvents: 'none', position: 'absolute' } });
