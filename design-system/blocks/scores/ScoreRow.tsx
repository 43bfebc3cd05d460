import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSGrid } from '../tokens/spacing';
import { DSFoodScore } from './DSFoodScore';

// In points. Enough for the longest word of the text.
const TEXT_WIDTH = 80;

interface Props {
  score: number | null;
  children: ReactNode;
}

/** Shows a score with a text beside it, or below it if there is too little room. */
export function ScoreRow({ score, children }: Props) {
  const flexBasis = TEXT_WIDTH * useMeasureScale();
  return (
    <DSRow style={styles.row}>
      <DSFoodScore score={score} />
      <View style={[styles.text, { flexBasis }]}>{children}</View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: DSGrid[8], flexWrap: 'wrap' },
  text: { flexGrow: 1, flexShrink: 1 },
});
