import { DSGrid, DSRow, DSText } from 'design-system';
import { FoodResponsesBreakdownColorsMap } from 'design-system/blocks/scores/feedback-colors';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { FoodResponsesBreakdownFeedbackTypeMap, type FoodResponseFactor } from '~/domain/meal/food-responses';

import { getBreakdownSegmentTitle, listBreakdownSegments } from './breakdown';
import type { FactorCategory } from './factors';

interface Props {
  category: FactorCategory;
  breakdown: NonNullable<FoodResponseFactor['breakdown']>;
}

/** A bar that shows which share of a meal has which rank for one factor, with a legend. */
export function ResponseFactorBreakdownBar({ category, breakdown }: Props) {
  const segments = useMemo(() => listBreakdownSegments(breakdown), [breakdown]);
  return (
    <View>
      <DSRow style={styles.bar}>
        {segments.map(({ rank, fraction, percentage }) => (
          <View key={rank} style={{ flex: fraction }}>
            <View style={[styles.segment, { backgroundColor: FoodResponsesBreakdownColorsMap[rank] }]} />
            {percentage ? <DSText typography="p4Light">{percentage}</DSText> : null}
          </View>
        ))}
      </DSRow>
      <DSRow style={styles.legend}>
        {segments.map(({ rank }) => (
          <DSRow key={rank} style={styles.entry}>
            <FoodScoreIndicator size="tiny" type={FoodResponsesBreakdownFeedbackTypeMap[rank]} />
            <DSText typography="p4Light" color="textQuaternary">
              {getBreakdownSegmentTitle(category, rank)}
            </DSText>
          </DSRow>
        ))}
      </DSRow>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: DSGrid[4], marginVertical: DSGrid[4] },
  entry: { alignItems: 'center', gap: DSGrid[4] },
  legend: { columnGap: DSGrid[8], flexWrap: 'wrap', marginVertical: DSGrid[4] },
  segment: { borderRadius: 2, height: 3, marginBottom: DSGrid[4] },
});
