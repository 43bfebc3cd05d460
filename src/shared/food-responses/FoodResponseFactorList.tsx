import { DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  FoodResponsesBreakdownFeedbackTypeMap,
  type FoodResponseBreakdownLabel,
} from '~/domain/meal/food-responses';
import type { NutritionRecord } from '~/domain/meal/meal-score';
import type { FeedbackType } from '~/domain/scores/feedback-type';
import { t } from '~/translations/i18n';

import { describeFactor, factorLooks, type ShownFactor } from './factors';
import { ResponseFactorBreakdownBar } from './ResponseFactorBreakdownBar';

const feedbackOf = (rank: string | undefined): FeedbackType | undefined =>
  FoodResponsesBreakdownFeedbackTypeMap[rank as FoodResponseBreakdownLabel];

interface Props {
  factors: readonly ShownFactor[];
  macros?: NutritionRecord;
}

/** A list of the factors behind a response. */
export const FoodResponseFactorList = ({ factors, macros }: Props) => (
  <View style={styles.list}>
    {factors.map((factor, index) => (
      <Fragment key={index}>
        <FoodResponseFactorListItem
          label={t(factorLooks[factor.category].title)}
          iconName={factorLooks[factor.category].icon}
          description={describeFactor(factor, macros)}
          feedback={feedbackOf(factor.rank)}
        />
        {factor.breakdown ? (
          <ResponseFactorBreakdownBar category={factor.category} breakdown={factor.breakdown} />
        ) : null}
      </Fragment>
    ))}
  </View>
);

interface ItemProps {
  label: string;
  iconName: IconName;
  description: string;
  feedback?: FeedbackType;
}

const FoodResponseFactorListItem = ({ label, iconName, description, feedback }: ItemProps) => (
  <DSRow style={styles.item}>
    <DSRow style={styles.part}>
      <DSIcon name={iconName} size="s" />
      <DSText typography="p3Light">{label}</DSText>
    </DSRow>
    <DSRow style={[styles.part, styles.verdict]}>
      <DSText typography="p3Light" color="textSecondary" textAlign="right" style={styles.description}>
        {description}
      </DSText>
      {feedback ? <FoodScoreIndicator size="small" type={feedback} /> : null}
    </DSRow>
  </DSRow>
);

const styles = StyleSheet.create({
  description: { flexShrink: 1 },
  item: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'space-between', marginVertical: DSGrid[8] },
  list: { marginTop: DSGrid[16] },
  part: { alignItems: 'center', gap: DSGrid[8] },
  verdict: { flexShrink: 1 },
});
