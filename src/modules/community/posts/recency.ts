import { differenceInDays, differenceInHours, differenceInMinutes, differenceInYears } from 'date-fns';

import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { newDateWithArgs, type DateValue } from '~/utils/dates';

function timeSince(date: Date, now: Date): string {
  const minutes = differenceInMinutes(now, date);
  if (minutes < 60) return `${minutes}m`;
  const hours = differenceInHours(now, date);
  if (hours < 24) return `${hours}h`;
  const days = differenceInDays(now, date);
  if (days < 7) return `${days}d`;
  const weeks = Math.floor(days / 7);
  const years = differenceInYears(now, date);
  return weeks < 52 || years === 0 ? `${weeks}w` : `${years}y`;
}

/** Returns how long ago something was written: "3h ago", or "3h" if `short` is true. */
export function getCommunityPostRecency(value: DateValue, short = false): string {
  const date = newDateWithArgs(value);
  const now = new Date();
  if (differenceInMinutes(now, date) < 1) return '< 1m';
  const timeAgo = timeSince(date, now);
  return t(short ? 'community.post.recency-time' : 'community.post.recency-time-ago', { timeAgo });
}
