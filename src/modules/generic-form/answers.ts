import { createWatchedValue } from '~/platform/watched-value/watched-value';
import type { FormChoice } from '~/services/forms/types';

/** The picked choices in the order in which they were picked, or a value of its own. */
export type FormAnswer = FormChoice[] | string | number | boolean;

/** By question, in the order in which the questions were first drawn; one without an answer has no value. */
export type FormAnswers = ReadonlyMap<string, FormAnswer | undefined>;

interface Question {
  answer?: FormAnswer;
  /** From the first press that found the page unfinished: the question says when it lacks an answer. */
  isChecked: boolean;
}

/** What the member answers while the form is open. A new answer redraws its own question alone. */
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
    /** Whether all of them are answered; if not, those that aren't say so. */
    check(questionIds: string[]): boolean {
      const isComplete = questionIds.every((id) => question(id).get().answer !== undefined);
      if (!isComplete)
        questionIds.forEach((id) => question(id).set({ ...question(id).get(), isChecked: true }));
      return isComplete;
    },
  };
}

export type FormControl = ReturnType<typeof createAnswers>;
