import { useEffect, useEffectEvent, useState } from 'react';

import { useSecondChance } from 'design-system/base/second-chance';

import { isRefused } from './fetch-error';

/**
 * Asks whenever the question changes, by identity; without one, nothing. What comes late for an earlier question is
 * dropped. Its result reads as that of an endpoint's hook. While it may not ask, the last answer stays; then it asks anew.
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
    /** The last answer stays while a newer one is on its way, and when that doesn't come. */
    data: last?.answer,
    currentData,
    isUninitialized: question === undefined,
    isFetching: question !== undefined && currentData === undefined && error === undefined,
    error,
    refetch,
  };
}
