import { DSColumn, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import type { LevelBenefit } from '~/domain/meal/meal-reward';
import { t } from '~/translations/i18n';

import { getRewardDetails } from './reward-details';

export function RewardFoodExamples({ benefit }: { benefit: LevelBenefit }) {
  const { title, body, footnote, foods, foodExamples } = getRewardDetails(t)[benefit];
  return (
    <DSColumn style={styles.column}>
      <DSText typography="nantesH3Light" accessibilityRole="header">
        {title}
      </DSText>
      <DSText typography="p1Light" color="textSecondary">
        {body}
      </DSText>
      <DSImage source={foodExamples} accessibilityLabel={foods} style={styles.picture} />
      {footnote ? (
        <DSText typography="p2Light" color="textSecondary">
          {footnote}
        </DSText>
      ) : null}
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: DSGrid[24] },
  picture: { aspectRatio: 0.77, width: '100%' },
});
