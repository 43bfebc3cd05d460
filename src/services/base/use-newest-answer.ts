import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Asks whenever the question changes, by identity; without one, nothing. What comes late for an earlier question is
 * dropped. The last answer stays while a newer one is on its way, and when that doesn't come.
 */
export function useNewestAnswer<Question, Answer>(
  question: Question | undefined,
  ask: (question: Question) => Promise<Answer | undefined>,
) {
  const [last, setLast] = useState<{ question: Question; answer: Answer }>();
  const [unanswered, setUnanswered] = useState<{ question: Question }>();
  const [attempt, setAttempt] = useState(0);

  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (question === undefined) return;
    let isOutdated = false;
    const settle = (answer?: Answer) => {
      if (isOutdated) return;
      setUnanswered(answer === undefined ? { question } : undefined);
      if (answer !== undefined) setLast({ question, answer });
    };
    askNow(question).then(settle, () => settle());
    return () => {
      isOutdated = true;
    };
  }, [question, attempt]);

  const isCurrent = last !== undefined && last.question === question;
  const hasFailed = unanswered !== undefined && unanswered.question === question;
  return {
    answer: last?.answer,
    /** Whether that answers the question as it is now. */
    isCurrent,
    isLoading: question !== undefined && !isCurrent && !hasFailed,
    tryAgain() {
      setUnanswered(undefined);
      setAttempt(attempt + 1);
    },
  };
}
