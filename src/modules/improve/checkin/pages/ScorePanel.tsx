import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { memo, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImproveAverageScoreChart } from '~/shared/scores/ImproveAverageScoreChart';

interface Props extends ComponentProps<typeof ImproveAverageScoreChart> {
  title: string;
  subtitle: string;
}

/** A panel with a title and the chart of a score. */
export const ScorePanel = memo(({ title, subtitle, ...chart }: Props) => (
  <View style={styles.panel}>
    <View style={styles.texts}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {title}
      </DSText>
      <DSText typography="p3Light" color="textSecondary">
        {subtitle}
      </DSText>
    </View>
    <ImproveAverageScoreChart {...chart} isScoreLoading={false} />
  </View>
));

const styles = StyleSheet.create({
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    overflow: 'hidden',
    paddingVertical: DSGrid[16],
  },
  texts: { paddingHorizontal: DSGrid[16] },
});
