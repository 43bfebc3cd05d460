import type { FormResponse } from '~/services/forms/types';

import type { FormAnswer, FormAnswers } from './answers';

function describeAnswer(answer: FormAnswer) {
  if (Array.isArray(answer)) {
    const userChoiceResponses = answer.map(({ choiceId, answerText, answerNumeric, answerBool }) => ({
      choiceId,
      answerText,
      answerNumeric,
      answerBool,
    }));
    return { userChoiceResponses };
  }
  if (typeof answer === 'string') return { answerText: answer };
  return typeof answer === 'number' ? { answerNumeric: answer } : { answerBool: answer };
}

/**
 * Converts the answers to the format of the backend. Leaves out questions without an answer, for example on a
 * page from which the member went back.
 */
export const processAnswersForResponse = (
  id: string,
  startedAt: string,
  completedAt: string,
  locale: string,
  answers: FormAnswers,
): FormResponse => ({
  id,
  locale,
  startedAt,
  completedAt,
  userQuestionResponses: [...answers].flatMap(([questionId, answer]) =>
    answer === undefined ? [] : [{ id: questionId, ...describeAnswer(answer) }],
  ),
});
