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

/** Shows how long ago `date` was. Re-renders only when this text changes. */
export const TimeAgo = ({ date, short }: Props) =>
  useSyncExternalStore(onEachMinute, () => getCommunityPostRecency(date, short));
