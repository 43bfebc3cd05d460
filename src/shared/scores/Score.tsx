import { DSBorderRadius, DSColorPalette, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { getRoundedScore, getScoreRange, SCORE_COLORS } from './score-range';
import { useGetScoreAccessibilityProps } from './use-score-accessibility';

interface Props {
  score?: number | null;
  /** `meal` makes the badge larger. */
  scoreVariant?: 'meal';
  /** Screen readers read this instead of the badge's own label. */
  accessibilityHint?: string;
}

/** Shows a score, rounded to the nearest ten, on the colour of its band. */
export function Score({ score, scoreVariant, accessibilityHint }: Props) {
  const isMeal = scoreVariant === 'meal';
  const rounded = getRoundedScore(score);
  const { accessibilityLabelDetermined: accessibilityLabel } = useGetScoreAccessibilityProps({
    score,
    isMeal,
    accessibilityHint,
  });
  const hasScore = rounded !== null && rounded !== undefined;
  const backgroundColor = hasScore ? SCORE_COLORS[getScoreRange(rounded)] : EMPTY_COLOR;

  const number = (
    <DSText typography={isMeal ? 'lotaH6Regular' : 'p3Regular'} textAlign="center">
      {rounded}
    </DSText>
  );
  return (
    <View
      accessible={accessibilityLabel !== undefined}
      accessibilityRole={accessibilityLabel === undefined ? undefined : 'image'}
      accessibilityLabel={accessibilityLabel}
      style={isMeal ? styles.mealBacking : styles.food}
    >
      <View style={[isMeal ? styles.mealPill : styles.foodPill, { backgroundColor }]}>
        {hasScore ? number : <View style={isMeal ? styles.mealBlock : styles.foodSpace} />}
      </View>
    </View>
  );
}

/**
 * Background of a badge without a score. In place of the number, a meal's badge shows a block in a darker
 * colour.
 */
const EMPTY_COLOR = DSColorPalette.core.lightNeutral[200];

const styles = StyleSheet.create({
  food: { alignItems: 'flex-start' },
  foodPill: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    minWidth: DSGrid[24],
    paddingHorizontal: 5,
    paddingVertical: DSGrid[2],
  },
  foodSpace: { height: 16, width: 14 },
  mealBacking: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    padding: DSGrid[4],
  },
  mealPill: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    justifyContent: 'center',
    minWidth: DSGrid[56],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[6],
  },
  mealBlock: {
    backgroundColor: SCORE_COLORS.DEFAULT,
    borderRadius: DSBorderRadius[4],
    height: 26,
    width: 24,
  },
});
