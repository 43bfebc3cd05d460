import { memo, type Dispatch, type SetStateAction } from 'react';

import type { CurrentSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';
import { SuggestionCards } from './SuggestionCards';

interface Props {
  suggestions: CurrentSuggestion[];
  onChange: Dispatch<SetStateAction<CurrentSuggestion[]>>;
}

/** Lets the member choose focus areas for the week. */
export const SetFocusPage = memo(({ suggestions, onChange }: Props) => (
  <>
    <ConversationalCard
      body={t('improve.checkin-flow.set-focus-page.coach-title')}
      subtitle={t('improve.checkin-flow.set-focus-page.coach-subtitle')}
    />
    <SuggestionCards<CurrentSuggestion>
      suggestions={suggestions}
      question={t('improve.checkin-flow.set-focus-page.suggestion-card-question')}
      isYes={isTakenOn}
      toAnswer={toCommitment}
      onChange={onChange}
      event="checkins-suggestion-status"
    />
  </>
));

const isTakenOn = ({ commitment }: CurrentSuggestion) => commitment === 'COMMITTED';
const toCommitment = (isYes: boolean): Partial<CurrentSuggestion> => ({
  commitment: isYes ? 'COMMITTED' : 'REJECTED',
});
