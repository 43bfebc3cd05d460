import { DSGrid, DSText, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import '~/translations/en/mindful-eating-streak';
import { t } from '~/translations/i18n';

/** The character lands at this time, and the number begins to change. */
const ROLL_AFTER_MS = 2067;
const NUMBER_HEIGHT = 180;
/**
 * Divided by the number of digits, this gives the font size. Long numbers therefore end beside the character.
 */
const DIGITS_SIZE = 300;
const COLOR = '#685C0D';

const leave: Motion = { translateY: [0, { to: -181, lasts: 67, curve: [0.75, 0, 0.85, 1] }] };
const arrive: Motion = {
  translateY: [
    200,
    { to: -16, lasts: 233, curve: [0.15, 0, 0.15, 1] },
    { to: 2, lasts: 167, curve: [0.33, 0, 0.67, 1] },
    { to: 0, lasts: 67, curve: [0.33, 0, 0.83, 1] },
  ],
};

/** Shows the character jumping while the streak changes to the new number. */
export function StreakCalendarNumberAnimation({ currentStreak }: { currentStreak: number }) {
  const character = useRef<RiveAnimationHandle>(null);
  useEffect(() => character.current?.fireState(STATE_MACHINE, LumoInputs.PlayJump), []);

  const fontSize = Math.min(NUMBER_HEIGHT, DIGITS_SIZE / String(currentStreak).length);
  const subtitle = t('mindful-eating-streak-screen.subtitle');
  return (
    <View accessible role="heading" aria-label={`${currentStreak} ${subtitle}`} style={styles.counter}>
      <View>
        <View style={styles.numbers}>
          <Moving motion={leave} delay={ROLL_AFTER_MS + 50} style={StyleSheet.absoluteFill}>
            <Days count={Math.max(currentStreak - 1, 0)} fontSize={fontSize} />
          </Moving>
          <Moving motion={arrive} delay={ROLL_AFTER_MS + 200} style={StyleSheet.absoluteFill}>
            <Days count={currentStreak} fontSize={fontSize} />
          </Moving>
        </View>
        <RiveAnimation ref={character} modelName={RiveModelNames.Lumo} style={styles.character} />
      </View>
      <DSText typography="nantesH2Light" isItalic textAlign="center" style={styles.text}>
        {subtitle}
      </DSText>
    </View>
  );
}

const Days = ({ count, fontSize }: { count: number; fontSize: number }) => (
  <DSText
    typography="nantesP1Light"
    textAlign="center"
    allowFontScaling={false}
    numberOfLines={1}
    style={[styles.text, { fontSize, lineHeight: NUMBER_HEIGHT }]}
  >
    {count}
  </DSText>
);

const styles = StyleSheet.create({
  // Beside the number, so that the character doesn't cover it.
  character: { bottom: -DSGrid[8], height: 190, left: '33%', position: 'absolute', width: '100%' },
  counter: { alignSelf: 'center', maxWidth: '100%' },
  numbers: { height: 160, overflow: 'hidden', maxWidth: '100%', right: 44, width: 300 },
  text: { color: COLOR },
});
