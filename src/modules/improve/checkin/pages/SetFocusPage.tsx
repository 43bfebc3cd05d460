import { memo, type Dispatch, type SetStateAction } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CurrentSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';
import { SuggestionCards } from './SuggestionCards';

interface Props {
  suggestions: CurrentSuggestion[];
  onChange: Dispatch<SetStateAction<CurrentSuggestion[]>>;
}

/** Which suggestions the member takes on for the week ahead. */
export const SetFocusPage = memo(function SetFocusPage({ suggestions, onChange }: Props) {
  const answer = (position: number, isYes: boolean) => {
    analyticsService.track({
      type: 'checkins-suggestion-status',
      suggestion_state: isYes,
      suggestion_title: suggestions[position]?.title,
      suggestion_list_position: position,
      suggestion_list_length: suggestions.length - 1,
    });
    const commitment = isYes ? 'COMMITTED' : 'REJECTED';
    onChange((before) => before.map((one, index) => (index === position ? { ...one, commitment } : one)));
  };
  return (
    <>
      <ConversationalCard
        body={t('improve.checkin-flow.set-focus-page.coach-title')}
        subtitle={t('improve.checkin-flow.set-focus-page.coach-subtitle')}
      />
      <SuggestionCards
        suggestions={suggestions}
        question={t('improve.checkin-flow.set-focus-page.suggestion-card-question')}
        isYes={({ commitment }) => commitment === 'COMMITTED'}
        onAnswer={answer}
      />
    </>
  );
});
