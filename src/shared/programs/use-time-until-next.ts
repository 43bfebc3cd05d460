import { isSameDay } from 'date-fns';
import { useEffect, useReducer } from 'react';

import type { ProgramTask } from '~/domain/programs/program-levels';
import { getTimeRemainingUntilMidnight, newDateWithArgs } from '~/utils/dates';
import { useToday } from '~/utils/use-today';

const MINUTE_MS = 60_000;

/** A challenge that counts days takes one item a day. */
const isDoneOn = (today: Date, task: ProgramTask | undefined) =>
  task?.taskType === 'CHALLENGE' &&
  (task.challengeInterval ?? 0) > 0 &&
  (task.userTaskActivities ?? []).some(({ timestamp }) => isSameDay(newDateWithArgs(timestamp), today));

function timeUntilTomorrow() {
  const { hours, minutes } = getTimeRemainingUntilMidnight();
  return { hours, mins: minutes };
}

/** How long a challenge that is done for today has to wait for the next day; nothing while it can go on. */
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
