import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  useGetQuestionsQuery,
  userHealthAssessmentEndpoints,
  useSetQuestionsMutation,
} from '~/services/user-health-assessment/endpoints';
import type { QuestionCode } from '~/services/user-health-assessment/types';
import type { Query } from '~/shared/lists/Loaded';
import { useMessage, useNetworkErrorMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { within } from '~/utils/within';

const MESSAGE_MS = 2500;
/** Longest time to wait for the updated assessment. The answers themselves are saved by then. */
const LONGEST_REFRESH_MS = 5000;

export interface EditedAnswers {
  query: Query<unknown>;
  /** Returns the member's latest change, or else the stored answer. Empty if there is no usable answer. */
  answerOf: (code: QuestionCode) => string;
  change: (code: QuestionCode, answer: string) => void;
  canSave: boolean;
  /** Shows a message if answers are missing. */
  showMissingAnswers: () => void;
  save: () => Promise<void>;
}

/** Manages a group of health questions whose answers are saved together. */
export function useEditedAnswers(
  codes: readonly QuestionCode[],
  { factor, editMode, form }: { factor: 'sleep' | 'activity-level'; editMode: 'add' | 'edit'; form: RegExp },
): EditedAnswers {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  // Loads the latest answers. All answers are saved together, so an outdated one would undo a change from
  // another phone.
  const query = useGetQuestionsQuery(undefined, { refetchOnMountOrArgChange: true });
  const [setQuestions] = useSetQuestionsMutation();
  const [changes, setChanges] = useState<Partial<Record<QuestionCode, string>>>({});

  // Answers that the fields can't show count as missing.
  const storedAnswerOf = (code: QuestionCode) =>
    query.currentData?.find(({ id, answer }) => id === code && form.test(answer))?.answer ?? '';
  const answerOf = (code: QuestionCode) => changes[code] ?? storedAnswerOf(code);

  async function save() {
    const questions = codes.map((id) => ({ id, answer: answerOf(id) }));
    if ('error' in (await setQuestions({ questions }))) return displayNetworkErrorMessage();
    const { getAssessments, getQuestions } = userHealthAssessmentEndpoints.endpoints;
    const refresh = getAssessments.initiate(undefined, { forceRefetch: true, subscribe: false });
    await within(LONGEST_REFRESH_MS, dispatch(refresh));
    analyticsService.track({ type: 'factor_info_modified', factor, modification: editMode });
    navigation.goBack();
    void dispatch(getQuestions.initiate(undefined, { forceRefetch: true, subscribe: false }));
    showToast(t(`results-playback.edit.${editMode}-success`), { dismissAfter: MESSAGE_MS });
  }

  const isAnswered = codes.every((code) => answerOf(code) !== '');

  return {
    query,
    answerOf,
    change: (code, answer) => setChanges((before) => ({ ...before, [code]: answer })),
    canSave:
      query.currentData !== undefined &&
      isAnswered &&
      codes.some((code) => answerOf(code) !== storedAnswerOf(code)),
    showMissingAnswers: () => {
      if (!isAnswered) showToast(t(`results-playback.edit.unanswered.${factor}`));
    },
    save,
  };
}
