import { createWatchedValue } from '~/platform/watched-value/watched-value';
import type { FormChoice } from '~/services/forms/types';

/** The selected choices, in the order in which they were selected, or a single value. */
export type FormAnswer = FormChoice[] | string | number | boolean;

/**
 * Answers by question id, in the order in which the questions were first shown. `undefined` for questions
 * without an answer.
 */
export type FormAnswers = ReadonlyMap<string, FormAnswer | undefined>;

interface Question {
  answer?: FormAnswer;
  /**
   * True once the member has tried to leave the page without answering all questions. Then the question shows
   * an error while its answer is missing.
   */
  isChecked: boolean;
}

/** Stores the answers while the form is open. A new answer only re-renders its own question. */
export function createAnswers() {
  const questions = new Map<string, ReturnType<typeof createWatchedValue<Question>>>();

  const question = (id: string) => {
    const known = questions.get(id);
    if (known) return known;
    const added = createWatchedValue<Question>({ isChecked: false });
    questions.set(id, added);
    return added;
  };

  return {
    question,
    getValues: (): FormAnswers => new Map([...questions].map(([id, { get }]) => [id, get().answer])),
    setAnswer(id: string, answer: FormAnswer | undefined) {
      question(id).set({ ...question(id).get(), answer });
    },
    /** Returns whether all these questions are answered. If not, those without an answer show an error. */
    check(questionIds: string[]): boolean {
      const isComplete = questionIds.every((id) => question(id).get().answer !== undefined);
      if (!isComplete)
        questionIds.forEach((id) => question(id).set({ ...question(id).get(), isChecked: true }));
      return isComplete;
    },
  };
}

export type FormControl = ReturnType<typeof createAnswers>;
