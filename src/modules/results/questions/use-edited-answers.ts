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
/** By then the answers are stored: what depends on them may follow later. */
const LONGEST_REFRESH_MS = 5000;

export interface EditedAnswers {
  query: Query<unknown>;
  /** As stored, or as the member has changed it since; empty while there is no usable answer. */
  answerOf: (code: QuestionCode) => string;
  change: (code: QuestionCode, answer: string) => void;
  canSave: boolean;
  /** Says what is missing to save them. */
  askForAll: () => void;
  save: () => Promise<void>;
}

/** Answers about the member's health that they change together. */
export function useEditedAnswers(
  codes: readonly QuestionCode[],
  { factor, editMode, form }: { factor: 'sleep' | 'activity-level'; editMode: 'add' | 'edit'; form: RegExp },
): EditedAnswers {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  // All are saved together: an old one would undo what another phone has changed.
  const query = useGetQuestionsQuery(undefined, { refetchOnMountOrArgChange: true });
  const [setQuestions] = useSetQuestionsMutation();
  const [changes, setChanges] = useState<Partial<Record<QuestionCode, string>>>({});

  // What the fields can't show counts as no answer.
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
    askForAll: () => {
      if (!isAnswered) showToast(t(`results-playback.edit.unanswered.${factor}`));
    },
    save,
  };
}
