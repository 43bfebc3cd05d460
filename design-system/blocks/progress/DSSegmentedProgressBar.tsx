import { StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import type { ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { ProgressSegment } from './ProgressSegment';

interface Props {
  /** How far each segment is filled, from 0 to 1. */
  progressSegments: (number | undefined)[];
  backgroundColor?: ColorRole;
  foregroundColor?: ColorRole;
  indicatorRadius?: number;
  height?: number;
}

/** A progress bar with segments of equal width. Only the last segment that isn't empty is animated. */
export function DSSegmentedProgressBar({
  progressSegments,
  backgroundColor = 'surfaceQuaternary',
  foregroundColor = 'primaryBrandDefault',
  indicatorRadius = DSBorderRadius.full,
  height = DSGrid[4],
}: Props) {
  const values = progressSegments.map((value = 0) => Math.min(value, 1));
  const leadingIndex = values.findLastIndex((value) => value > 0);
  return (
    <DSRow style={[styles.row, { height }]}>
      {values.map((value, index) => (
        <ProgressSegment
          key={index}
          value={value}
          isLeading={index === leadingIndex}
          backgroundColor={backgroundColor}
          foregroundColor={foregroundColor}
          borderRadius={indicatorRadius}
        />
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({ row: { gap: DSGrid[4], width: '100%' } });
