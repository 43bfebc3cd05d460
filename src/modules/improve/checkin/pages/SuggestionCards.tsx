import { DSBorderRadius, DSColors, DSGrid, DSRow, DSSegmentedSwitch, DSText } from 'design-system';
import { memo, type Dispatch, type ReactNode, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { triggerSuccessHaptic } from '~/platform/haptics';
import type { CheckinSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

interface Props<Suggestion> {
  suggestions: readonly Suggestion[];
  question: string;
  isYes: (suggestion: Suggestion) => boolean;
  /** Returns the fields of the suggestion that change with the answer. */
  toAnswer: (isYes: boolean) => Partial<Suggestion>;
  onChange: Dispatch<SetStateAction<Suggestion[]>>;
  /** Type of the analytics event that is sent for each answer. */
  event: string;
}

/** Shows a card with a yes-or-no question for each suggestion. */
export const SuggestionCards = <Suggestion extends CheckinSuggestion>({
  suggestions,
  ...questions
}: Props<Suggestion>) =>
  suggestions.map((suggestion, position) => (
    <SuggestionCard
      key={suggestion.id}
      {...questions}
      suggestion={suggestion}
      position={position}
      lastPosition={suggestions.length - 1}
    />
  ));

const YES = 1;

interface CardProps<Suggestion> extends Omit<Props<Suggestion>, 'suggestions'> {
  suggestion: Suggestion;
  position: number;
  lastPosition: number;
}

/** Memoised, so that an answer re-renders only its own card. */
const SuggestionCard = memo(function SuggestionCard<Suggestion extends CheckinSuggestion>({
  suggestion,
  position,
  lastPosition,
  question,
  isYes,
  toAnswer,
  onChange,
  event,
}: CardProps<Suggestion>) {
  const { id, title, description } = suggestion;
  const answer = (hasSaidYes: boolean) => {
    if (hasSaidYes) triggerSuccessHaptic();
    analyticsService.track({
      type: event,
      suggestion_state: hasSaidYes,
      suggestion_title: title,
      suggestion_list_position: position,
      suggestion_list_length: lastPosition,
    });
    onChange((before) => before.map((one) => (one.id === id ? { ...one, ...toAnswer(hasSaidYes) } : one)));
  };
  const [no, yes] = [
    t('improve.checkin-flow.accessibility-hint-no'),
    t('improve.checkin-flow.accessibility-hint-yes'),
  ];
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <View style={styles.number}>
        <DSText typography="p1Regular" maxFontSizeMultiplier={1}>
          {position + 1}
        </DSText>
      </View>
      <DSText typography="p1Regular" maxFontSizeMultiplier={1.2}>
        {title}
      </DSText>
      <DSText typography="p2Light" color="textSecondary">
        {description}
      </DSText>
      <DSRow style={styles.foot}>
        <DSText typography="p3Regular" style={styles.question}>
          {question}
        </DSText>
        <DSSegmentedSwitch
          backgroundVariant="grey"
          initialIndex={isYes(suggestion) ? YES : 0}
          elements={[
            { iconName: 'CloseSmall', accessibilityLabel: no, accessibilityHint: no },
            { iconName: 'Tick', accessibilityLabel: yes, accessibilityHint: yes },
          ]}
          onElementSelect={(segment) => answer(segment === YES)}
        />
      </DSRow>
    </View>
  );
}) as <Suggestion extends CheckinSuggestion>(props: CardProps<Suggestion>) => ReactNode;

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[8],
    padding: DSGrid[16],
  },
  number: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  foot: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'space-between', paddingTop: DSGrid[8] },
  question: { flex: 1 },
});
