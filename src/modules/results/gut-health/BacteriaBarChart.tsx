import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GutBacterium } from '~/services/user-test-results/types';
import { BAR_CHART_ELEMENT_HEIGHT } from '../shared/results-constants';

import { BarFill } from './BarFill';
import type { BacteriaType } from './gut-bugs';

interface Props {
  bacteriaType: BacteriaType;
  gutBugs: readonly GutBacterium[];
}

/** Shows a bar for each bacterium that the test looked for. */
export const BacteriaBarChart = memo(function BacteriaBarChart({ bacteriaType, gutBugs }: Props) {
  return (
    <View style={styles.chart}>
      {gutBugs.map(({ abundance_normalised, discovered }, index) => (
        <BacteriaBarChartElement
          key={index}
          bacteriaType={bacteriaType}
          fill={discovered ? Math.max(abundance_normalised, SMALLEST_FILL) : 0}
          isFinalBar={index === LAST_PLACE}
        />
      ))}
    </View>
  );
});

/** As a fraction of the bar. Keeps even tiny amounts visible. */
const SMALLEST_FILL = 0.03;
const LAST_PLACE = 49;

interface BarProps {
  bacteriaType: BacteriaType;
  /** From 0 to 1. */
  fill: number;
  isFinalBar: boolean;
}

const BacteriaBarChartElement = memo(function BacteriaBarChartElement({
  bacteriaType,
  fill,
  isFinalBar,
}: BarProps) {
  return (
    <View testID="bar-background" style={[styles.bar, !isFinalBar && styles.gap]}>
      {fill > 0 ? <BarFill fill={fill} color={fillColors[bacteriaType]} /> : null}
    </View>
  );
});

const fillColors = { good: DSColors.scoresExcellent, bad: DSColors.scoresPoor };

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', paddingBottom: DSGrid[8] },
  bar: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    flex: 1,
    height: BAR_CHART_ELEMENT_HEIGHT,
    overflow: 'hidden',
  },
  gap: { marginRight: DSGrid[2] },
});
