import { memo, type Dispatch, type SetStateAction } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PreviousSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';
import { SuggestionCards } from './SuggestionCards';

interface Props {
  suggestions: PreviousSuggestion[];
  onChange: Dispatch<SetStateAction<PreviousSuggestion[]>>;
}

/** Which of last week's suggestions the member followed. */
export const LastFocusPage = memo(function LastFocusPage({ suggestions, onChange }: Props) {
  const answer = (position: number, completed: boolean) => {
    analyticsService.track({
      type: 'checkins-previous-suggestion-status',
      suggestion_state: completed,
      suggestion_title: suggestions[position]?.title,
      suggestion_list_position: position,
      suggestion_list_length: suggestions.length - 1,
    });
    onChange((before) => before.map((one, index) => (index === position ? { ...one, completed } : one)));
  };
  return (
    <>
      <ConversationalCard
        body={t('improve.checkin-flow.last-focus-page.coach-title')}
        subtitle={t('improve.checkin-flow.last-focus-page.coach-subtitle')}
      />
      <SuggestionCards
        suggestions={suggestions}
        question={t('improve.checkin-flow.last-focus-page.footer-text')}
        isYes={({ completed }) => completed === true}
        onAnswer={answer}
      />
    </>
  );
});
