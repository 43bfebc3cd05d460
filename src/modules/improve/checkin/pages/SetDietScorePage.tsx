import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSPressableScale,
  DSRadioButton,
  DSRow,
  DSText,
} from 'design-system';
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { getOfferedOptions, getTargetScore, type DietScoreOption } from '../checkin-rules';
import type { CheckinReview } from '../use-checkin-review';
import { ConversationalCard } from './ConversationalCard';
import { ScorePanel } from './ScorePanel';

interface Props {
  review: CheckinReview;
  option?: DietScoreOption;
  onChange: (option: DietScoreOption) => void;
}

/** Lets the member choose a target score for the week. */
export function SetDietScorePage({ review: { flow, baseline }, option, onChange }: Props) {
  // The chosen option is marked at once. The score above follows a moment later.
  const shownOption = useDeferredValue(option);
  return (
    <>
      <ConversationalCard
        body={t('improve.checkin-flow.set-diet-score-page.body')}
        subtitle={t('improve.checkin-flow.set-diet-score-page.subtitle')}
      />
      <ScorePanel
        title={t('improve.checkin-flow.set-diet-score-page.set-target')}
        subtitle={t('improve.checkin-flow.set-diet-score-page.weekly-target')}
        score={getTargetScore(baseline, shownOption)}
        scoreSubtitle={t(`improve.checkin-flow.set-diet-score-page.${baselineTexts[flow]}`, {
          score: baseline,
        })}
      />
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('improve.checkin-flow.set-diet-score-page.pick-option')}
      </DSText>
      <View role="radiogroup" style={styles.options}>
        {getOfferedOptions(baseline).map((offered) => (
          <OptionRadioCard
            key={offered.id}
            option={offered}
            isSelected={offered === option}
            onChoose={onChange}
          />
        ))}
      </View>
    </>
  );
}

const baselineTexts = {
  'first-week-after-results': 'initial-diet-score',
  normal: 'last-week-score',
  'no-meals-logged-last-week': 'last-week-no-score',
} as const;

interface CardProps {
  option: DietScoreOption;
  isSelected: boolean;
  onChoose: (option: DietScoreOption) => void;
}

const OptionRadioCard = memo(({ option, isSelected, onChoose }: CardProps) => (
  <DSPressableScale
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={() => onChoose(option)}
    style={styles.card}
  >
    <DSRow style={styles.head}>
      <DSIcon name={option.iconName} size="m" color={option.iconColor} />
      <DSRadioButton size="L" isSelected={isSelected} />
    </DSRow>
    <DSText typography="p1Regular">{option.title}</DSText>
    <DSText typography="p2Light" color="textSecondary">
      {option.body}
    </DSText>
  </DSPressableScale>
));

const styles = StyleSheet.create({
  options: { gap: DSGrid[8] },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[4],
    padding: DSGrid[16],
  },
  head: { justifyContent: 'space-between', paddingBottom: DSGrid[8] },
});
