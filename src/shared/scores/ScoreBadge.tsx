import { DSBorderRadius, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { getRoundedScore, getScoreRange, SCORE_COLORS } from './score-range';

/** Shows the score of a meal or food at the end of its row. The score is rounded to the nearest ten. */
export function ScoreBadge({ score }: { score?: number | null }) {
  const rounded = getRoundedScore(score);
  return (
    <View style={[styles.badge, { backgroundColor: SCORE_COLORS[getScoreRange(rounded)] }]}>
      <DSText typography="p3Regular" textAlign="center" maxFontSizeMultiplier={1.2}>
        {rounded}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    borderRadius: DSBorderRadius[12],
    height: DSGrid[40],
    justifyContent: 'center',
    width: DSGrid[40],
  },
});
