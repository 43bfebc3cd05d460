import { useEffect, useEffectEvent, useState } from 'react';

import { useSecondChance } from 'design-system/base/second-chance';

import { isRefused } from './fetch-error';

/**
 * Calls `ask` whenever `question` changes, which is compared by identity. Ignores late answers to earlier
 * questions. The result has the same form as that of a query hook.
 *
 * While `mayAsk` is false, keeps the last answer. When it becomes true, asks again. Without a question,
 * doesn't ask.
 */
export function useNewestAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question) => Promise<Answer | undefined>,
  mayAsk = true,
) {
  const [last, setLast] = useState<{ question: Question; answer: Answer }>();
  const [failure, setFailure] = useState<{ question: Question; error: unknown }>();
  const [attempt, setAttempt] = useState(0);

  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (question === undefined || !mayAsk) return;
    let isOutdated = false;
    const fail = (error: unknown) => {
      if (!isOutdated) setFailure({ question, error });
    };
    const settle = (answer?: Answer) => {
      if (answer === undefined) return fail('No answer');
      if (isOutdated) return;
      setFailure(undefined);
      setLast({ question, answer });
    };
    askNow(question).then(settle, fail);
    return () => {
      isOutdated = true;
    };
  }, [question, mayAsk, attempt]);

  const currentData = last && last.question === question ? last.answer : undefined;
  const error = failure && failure.question === question ? failure.error : undefined;
  const refetch = () => {
    setFailure(undefined);
    setAttempt((tried) => tried + 1);
  };
  useSecondChance(error !== undefined && !isRefused(error), refetch);
  return {
    /** The last answer. It stays while a newer one is loading, and if that fails. */
    data: last?.answer,
    currentData,
    isUninitialized: question === undefined,
    isFetching: question !== undefined && currentData === undefined && error === undefined,
    error,
    refetch,
  };
}
