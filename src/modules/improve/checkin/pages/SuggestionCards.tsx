import { DSBorderRadius, DSColors, DSGrid, DSRow, DSSegmentedSwitch, DSText } from 'design-system';
import type { Dispatch, SetStateAction } from 'react';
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
  /** What an answer changes about its suggestion. */
  toAnswer: (isYes: boolean) => Partial<Suggestion>;
  onChange: Dispatch<SetStateAction<Suggestion[]>>;
  /** Tells of each answer. */
  event: string;
}

/** Asks the member about one suggestion after the other. */
export function SuggestionCards<Suggestion extends CheckinSuggestion>({
  suggestions,
  question,
  isYes,
  toAnswer,
  onChange,
  event,
}: Props<Suggestion>) {
  const answer = ({ id, title }: Suggestion, position: number, hasSaidYes: boolean) => {
    if (hasSaidYes) triggerSuccessHaptic();
    analyticsService.track({
      type: event,
      suggestion_state: hasSaidYes,
      suggestion_title: title,
      suggestion_list_position: position,
      suggestion_list_length: suggestions.length - 1,
    });
    onChange((before) => before.map((one) => (one.id === id ? { ...one, ...toAnswer(hasSaidYes) } : one)));
  };
  return suggestions.map((suggestion, index) => (
    <SuggestionCard
      key={suggestion.id}
      number={index + 1}
      title={suggestion.title}
      body={suggestion.description}
      footerText={question}
      isSelected={isYes(suggestion)}
      onToggleSelection={(segment) => answer(suggestion, index, segment === YES)}
    />
  ));
}

const YES = 1;

interface CardProps {
  number: number;
  title: string;
  body: string;
  footerText: string;
  isSelected: boolean;
  onToggleSelection: (segment: number) => void;
}

function SuggestionCard({ number, title, body, footerText, isSelected, onToggleSelection }: CardProps) {
  const [no, yes] = [
    t('improve.checkin-flow.accessibility-hint-no'),
    t('improve.checkin-flow.accessibility-hint-yes'),
  ];
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <View style={styles.number}>
        <DSText typography="p1Regular" maxFontSizeMultiplier={1}>
          {number}
        </DSText>
      </View>
      <DSText typography="p1Regular" maxFontSizeMultiplier={1.2}>
        {title}
      </DSText>
      <DSText typography="p2Light" color="textSecondary">
        {body}
      </DSText>
      <DSRow style={styles.foot}>
        <DSText typography="p3Regular" style={styles.question}>
          {footerText}
        </DSText>
        <DSSegmentedSwitch
          backgroundVariant="grey"
          initialIndex={isSelected ? YES : 0}
          elements={[
            { iconName: 'CloseSmall', accessibilityLabel: no, accessibilityHint: no },
            { iconName: 'Tick', accessibilityLabel: yes, accessibilityHint: yes },
          ]}
          onElementSelect={onToggleSelection}
        />
      </DSRow>
    </View>
  );
}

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
