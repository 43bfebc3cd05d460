import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  useConfirmCheckinMutation,
  useUpdateCheckinSuggestionCompletedStatusMutation,
} from '~/services/insights/endpoints';
import { useNetworkErrorMessage } from '~/shared/messages/use-message';

import { getTargetScore, type DietScoreOption } from './checkin-rules';
import type { CheckinReview } from './use-checkin-review';

/** Manages the member's answers in a check-in, and saves them. */
export function useCheckinAnswers({ checkin, baseline }: CheckinReview) {
  const [previousSuggestions, setPreviousSuggestions] = useState(checkin.previousCommittedSuggestions ?? []);
  const [currentSuggestions, setCurrentSuggestions] = useState(checkin.currentSuggestions ?? []);
  const [option, setOption] = useState<DietScoreOption>();
  const [mark] = useUpdateCheckinSuggestionCompletedStatusMutation();
  const [confirm] = useConfirmCheckinMutation();
  const { isSaving, save } = useSaving();

  /** Saves which of last week's focus areas the member followed. Resolves with false if a request failed. */
  const saveMarks = async () => {
    const isSaved = await save(
      previousSuggestions.map(({ id, completed = false }) => mark({ id, completed })),
    );
    if (!isSaved) return false;
    const [all, done] = [previousSuggestions.length, countCompleted(previousSuggestions)];
    analyticsService.track({
      type: 'checkins-previous-suggestions-status',
      number_previous_committed_suggestions: all,
      number_companion_completed_suggestions: countCompleted(checkin.previousCommittedSuggestions ?? []),
      number_completed_suggestions: done,
      percentage_completed_suggestions: Math.floor((done / all) * 100),
    });
    return true;
  };

  /** Saves the target and the new focus areas. Resolves with false if the request failed. */
  const confirmCheckin = async () => {
    const committedActions = currentSuggestions
      .filter(({ commitment }) => commitment === 'COMMITTED')
      .map(({ id }) => id);
    const targetScore = getTargetScore(baseline, option);
    const isSaved = await save([confirm({ id: checkin.currentCheckinId, committedActions, targetScore })]);
    if (!isSaved) return false;
    analyticsService.track({
      type: 'checkins-user-commitment',
      commitment_level: option?.title ?? '',
      number_committed_suggestions: committedActions.length,
    });
    return true;
  };

  return {
    previousSuggestions,
    setPreviousSuggestions,
    currentSuggestions,
    setCurrentSuggestions,
    option,
    setOption,
    saveMarks,
    confirmCheckin,
    /** While this is true, the member must not change answers: the changes would be lost. */
    isSaving,
  };
}

export const countCompleted = (suggestions: readonly { completed?: boolean }[]): number =>
  suggestions.filter(({ completed }) => completed).length;

function useSaving() {
  const [isSaving, setIsSaving] = useState(false);
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const save = async (requests: readonly PromiseLike<{ error?: unknown }>[]): Promise<boolean> => {
    setIsSaving(true);
    const answers = await Promise.all(requests);
    setIsSaving(false);
    const isSaved = answers.every(({ error }) => error === undefined);
    if (!isSaved) displayNetworkErrorMessage();
    return isSaved;
  };
  return { isSaving, save };
}
