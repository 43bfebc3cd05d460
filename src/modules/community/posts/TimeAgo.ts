import { useSyncExternalStore } from 'react';

import type { DateValue } from '~/utils/dates';

import { getCommunityPostRecency } from './recency';

const MINUTE_MS = 60_000;

function onEachMinute(tell: () => void) {
  const timer = setInterval(tell, MINUTE_MS);
  return () => clearInterval(timer);
}

interface Props {
  date: DateValue;
  short?: boolean;
}

/** Goes on by itself: a row of a list is drawn anew only when what it shows has changed. */
export const TimeAgo = ({ date, short }: Props) =>
  useSyncExternalStore(onEachMinute, () => getCommunityPostRecency(date, short));
