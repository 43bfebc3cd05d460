import { memo, type Dispatch, type SetStateAction } from 'react';

import type { PreviousSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';
import { SuggestionCards } from './SuggestionCards';

interface Props {
  suggestions: PreviousSuggestion[];
  onChange: Dispatch<SetStateAction<PreviousSuggestion[]>>;
}

/** Asks which of last week's focus areas the member followed. */
export const LastFocusPage = memo(({ suggestions, onChange }: Props) => (
  <>
    <ConversationalCard
      body={t('improve.checkin-flow.last-focus-page.coach-title')}
      subtitle={t('improve.checkin-flow.last-focus-page.coach-subtitle')}
    />
    <SuggestionCards
      suggestions={suggestions}
      question={t('improve.checkin-flow.last-focus-page.footer-text')}
      isYes={isDone}
      toAnswer={toMark}
      onChange={onChange}
      event="checkins-previous-suggestion-status"
    />
  </>
));

const isDone = ({ completed }: PreviousSuggestion) => completed === true;
const toMark = (completed: boolean) => ({ completed });
