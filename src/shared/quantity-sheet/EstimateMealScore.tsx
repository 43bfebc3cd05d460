import { CountingNumber, DSGrid, DSIcon, DSRow, DSText, FadeIn, KivActivityIndicator } from 'design-system';
import { AnimationDurationOnMount } from 'design-system/motion/timings';
import { useGlide } from 'design-system/motion/use-glide';
import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { useMealScoreAfterChanges } from './use-meal-score-after-changes';

const DEBOUNCE_MS = 400;
const COUNT_MS = 200;

const colors = {
  none: 'surfaceTertiary',
  bad: 'scoresBad',
  poor: 'scoresPoor',
  good: 'scoresGood',
  excellent: 'scoresExcellent',
} as const;

interface Props {
  /** If true, a dot separates the text from what is before it on the line. */
  hasDisplaySeperatorPrefix: boolean;
}

/**
 * Shows by how much the item would change the meal's score. Shows nothing if the score would stay the same.
 */
export const EstimateMealScore = memo(function EstimateMealScore({ hasDisplaySeperatorPrefix }: Props) {
  const { scoreBeforeChange, scoreAfterChange, isFetching } = useMealScoreAfterChanges({
    debounceTime: DEBOUNCE_MS,
  });
  const [before, after] = [scoreBeforeChange?.score, scoreAfterChange?.score];
  if (typeof before !== 'number' || typeof after !== 'number') return null;
  const difference = Math.sign(after - before) * Math.round(Math.abs(after - before));
  if (difference === 0) return null;

  return (
    <FadeIn fromOffsetY={4}>
      <DSRow style={styles.row}>
        <DSText typography="p4Light" color="textSecondary">
          {`${hasDisplaySeperatorPrefix ? '· ' : ''}${t('journal-meal-item-quantity-modal.meal-impact')}`}
        </DSText>
        {isFetching ? <KivActivityIndicator size="small" /> : null}
        {/* Stays mounted while the new score loads, so that the number counts on from its last value. */}
        <DSRow style={[styles.row, isFetching && styles.hidden]}>
          <Arrow isDown={difference < 0} score={after} />
          <CountingNumber typography="p4Regular" to={difference} lasts={COUNT_MS} />
        </DSRow>
      </DSRow>
    </FadeIn>
  );
});

function Arrow({ isDown, score }: { isDown: boolean; score: number }) {
  const halfTurns = useGlide(isDown ? 1 : 0, { from: 0, duration: AnimationDurationOnMount });
  const rotate = halfTurns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <DSIcon name="StatusUpDynamicColors" size="xs" color={colors[calculateFeedbackType(score)]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  row: { alignItems: 'center', gap: DSGrid[4] },
});
