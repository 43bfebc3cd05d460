import { sentryService } from '~/platform/crash-reports/sentry-service';
import {
  FormConditionOperator,
  type FormAnswerValue,
  type FormComponent,
  type FormCondition,
  type FormConfig,
  type FormErrorMessage,
} from '~/services/forms/types';

import type { FormAnswer, FormAnswers } from './answers';

function isAccepted(answer: FormAnswer | undefined, accepted: FormAnswerValue[] | undefined): boolean {
  if (answer === undefined || !accepted) return false;
  return Array.isArray(answer)
    ? answer.some(({ choiceId }) => accepted.includes(choiceId))
    : accepted.includes(answer);
}

function holds({ operator, values = {} }: FormCondition, answers: FormAnswers): boolean {
  const matches = Object.entries(values).map(([id, accepted]) => isAccepted(answers.get(id), accepted));
  return operator === FormConditionOperator.AND ? matches.every(Boolean) : matches.some(Boolean);
}

export const getVisibleComponents = (components: FormComponent[], answers: FormAnswers): FormComponent[] =>
  components.filter((component) => {
    const condition = 'visibilityCriteria' in component ? component.visibilityCriteria : undefined;
    const isConditional = Object.keys(condition?.values ?? {}).length > 0;
    return !condition || !isConditional || holds(condition, answers);
  });

/** Returns `undefined` if the form ends after this page. */
export function getNextPageIndex(
  currentPageIndex: number,
  form: Pick<FormConfig, 'pages'>,
  answers: FormAnswers,
): number | undefined {
  const page = form.pages[currentPageIndex];
  const branch = page?.branchCriteria?.find((criterion) => holds(criterion, answers));
  const nextPageId = branch?.nextPageId ?? page?.nextPageId;
  if (!nextPageId) return undefined;
  const index = form.pages.findIndex(({ id }) => id === nextPageId);
  if (index !== -1) return index;
  // The member can't correct this, so the form ends here and the answers are still saved.
  sentryService.captureException({
    title: 'GenericFormScreen Error',
    message: `The form has no page "${nextPageId}"`,
  });
  return undefined;
}

const findWrongChoice = (answers: FormAnswers, questionId: string) => {
  const answer = answers.get(questionId);
  return Array.isArray(answer) ? answer.find(({ validation }) => validation?.isCorrect === false) : undefined;
};

/** False only if the member has selected a choice that a quiz marks as wrong. */
export const isCorrectAnswer = (answers: FormAnswers, questionId: string): boolean =>
  !findWrongChoice(answers, questionId);

export const getErrorMessage = (answers: FormAnswers, questionId: string): FormErrorMessage | undefined =>
  findWrongChoice(answers, questionId)?.validation?.message;
