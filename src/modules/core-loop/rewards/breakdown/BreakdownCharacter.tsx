import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { RiveModelNames, STATE_MACHINE, type LumoInputs } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';

const MOVE_MS = 1700;

/** Shows the character, which plays the movements in `animation` one after another. */
export function BreakdownCharacter({ animation }: { animation?: readonly LumoInputs[] }) {
  const character = useRef<RiveAnimationHandle>(null);

  useEffect(() => {
    const timers = animation?.map((input, index) =>
      setTimeout(() => character.current?.fireState(STATE_MACHINE, input), index * MOVE_MS),
    );
    return () => timers?.forEach(clearTimeout);
  }, [animation]);

  return (
    <RiveAnimation
      ref={character}
      modelName={RiveModelNames.Lumo}
      style={styles.character}
      onLoopEnd={() => character.current?.pause()}
    />
  );
}

const styles = StyleSheet.create({ character: { aspectRatio: 0.625, marginLeft: -37.5, width: 150 } });
