import { CountingNumber, DSBorderRadius, DSGrid, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoreLoopArtboardNames, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import type { RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { BAND_COLORS, getMealScoreRange } from '~/shared/scores/score-range';

import { HapticRiveAnimation } from '../HapticRiveAnimation';

const SWELL_MS = 333;
const HOLD_MS = 333;
const SETTLE_MS = 183;

const swell: Motion = {
  scale: [
    0.65,
    { to: 1.12, lasts: SWELL_MS, curve: [0.64, 0.01, 0.86, 0.99] },
    { to: 1.12, lasts: HOLD_MS },
    { to: 1, lasts: SETTLE_MS, curve: [0.42, 0, 0.53, 1] },
  ],
};

/** The pill starts with the neutral colour, then changes through the others up to that of its own score. */
const INTERPOLATE_COLOURS_ALL = ['#F6F2EC', ...BAND_COLORS];

interface Props {
  score: number;
  onAnimatedComplete?: () => void;
}

/** Shows the meal's score in a pill, which counts up, grows, changes its colour and bursts into particles. */
export function MealScore({ score, onAnimatedComplete }: Props) {
  const range = getMealScoreRange(score);
  const particles = useRef<RiveAnimationHandle>(null);
  const momentsPassed = useMomentsPassed([SWELL_MS, SWELL_MS + HOLD_MS + SETTLE_MS]);
  const isSwollen = momentsPassed >= 1;
  const isSettled = momentsPassed >= 2;

  useWhenTrue(isSwollen, () => {
    particles.current?.setInputState(STATE_MACHINE, 'mealScoreRange', range);
    particles.current?.fireState(STATE_MACHINE, 'playAnimation');
  });
  useWhenTrue(isSettled, onAnimatedComplete);

  const position = range + 1;
  const colorMs = SWELL_MS / position;
  return (
    <Moving motion={swell} style={styles.pill}>
      {INTERPOLATE_COLOURS_ALL.slice(1, position + 1).map((backgroundColor, index) => (
        <Moving
          key={backgroundColor}
          motion={{ opacity: [0, { to: 1, lasts: colorMs, curve: [0, 0, 1, 1] }] }}
          delay={index * colorMs}
          style={[StyleSheet.absoluteFill, styles.color, { backgroundColor }]}
        />
      ))}
      <CountingNumber typography="p2Regular" to={score} lasts={SWELL_MS} />
      <View style={styles.particles}>
        <HapticRiveAnimation
          ref={particles}
          modelName={RiveModelNames.CoreLoop}
          artboardName={CoreLoopArtboardNames.MealScoreFeedback}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </Moving>
  );
}

const styles = StyleSheet.create({
  color: { borderRadius: DSBorderRadius[16] },
  particles: { inset: -DSGrid[32], pointerEvents: 'none', position: 'absolute' },
  pill: {
    backgroundColor: INTERPOLATE_COLOURS_ALL[0],
    borderRadius: DSBorderRadius[16],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
});
