import { isSameDay } from 'date-fns';
import { useEffect, useReducer } from 'react';

import type { ProgramTask } from '~/domain/programs/program-levels';
import { getTimeRemainingUntilMidnight, newDateWithArgs } from '~/utils/dates';
import { useToday } from '~/utils/use-today';

const MINUTE_MS = 60_000;

/** Whether the task is a challenge that counts days, and already has an item for today. */
const isDoneOn = (today: Date, task: ProgramTask | undefined) =>
  task?.taskType === 'CHALLENGE' &&
  (task.challengeInterval ?? 0) > 0 &&
  (task.userTaskActivities ?? []).some(({ timestamp }) => isSameDay(newDateWithArgs(timestamp), today));

function timeUntilTomorrow() {
  const { hours, minutes } = getTimeRemainingUntilMidnight();
  return { hours, mins: minutes };
}

/**
 * Returns how long the member has to wait until the challenge continues tomorrow, or `undefined` if it can
 * continue now.
 */
export function useTimeUntilNext(task: ProgramTask | undefined) {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const isDone = isDoneOn(useToday(), task);
  useEffect(() => {
    if (!isDone) return undefined;
    const timer = setInterval(lookAgain, MINUTE_MS);
    return () => clearInterval(timer);
  }, [isDone]);
  return isDone ? timeUntilTomorrow() : undefined;
}
