import { addDays } from 'date-fns';

import type { MemberProfile } from '~/domain/test-programme/member';
import { getFullDayName } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import { stripNullAndUndefined } from '../properties';
import { readDate } from '../read-date';

const LONGEST_TAGS = 255;
const LATEST_UNIX_TIME = 2 ** 31 - 8;

/** Days from the plan's start to the first check-in, by the weekday of the start (Sunday first). */
const checkInStartAtOffset = [1, 0, 0, 0, 0, 2, 2];

function toUnixTime(date: Date | undefined): number {
  return date ? Math.min(Math.floor(date.getTime() / 1000), LATEST_UNIX_TIME) : 0;
}

const dateStrToUnixTime = (text: string | null | undefined) => toUnixTime(readDate(text));

function getPlanDates(startDate: string | null | undefined) {
  const planStart = readDate(startDate);
  if (!planStart) return {};
  planStart.setHours(9);
  return { planStart, checkInStart: addDays(planStart, checkInStartAtOffset[planStart.getDay()] ?? 0) };
}

/**
 * Returns the member's profile as flat properties. If `withEpochs` is true, also adds dates as Unix time in
 * seconds.
 */
export function buildClassicProfilePersonProperties(profile: MemberProfile, withEpochs = false) {
  const study = profile.studies[0];
  const { planStart, checkInStart } = getPlanDates(profile.plans?.[0]?.start_date);
  return stripNullAndUndefined({
    tags: profile.tags?.join(',').slice(0, LONGEST_TAGS),
    user_type: profile.user_type,
    name: profile.username,
    sex: profile.sex,
    date_of_birth: profile.date_of_birth,
    results_shipped_at: profile.results_shipped_at,
    country: study?.country,
    study_type: study?.study,
    set_meal_type: study?.set_meal_type,
    cohort: study?.cohort,
    test_start_at: study?.start_at,
    test_end_at: study?.end_at,
    plan_start_at: planStart?.toISOString(),
    check_in_start: checkInStart?.toISOString(),
    plan_start_day_of_week: planStart && getFullDayName(planStart),
    app: 'KIV combined',
    timezone: getTimeZone(),
    cgm_sensor_type: study?.cgm_sensor_type,
    blood_test_type: study?.blood_test_type,
    ...(withEpochs && {
      results_shipped_at_epoch: dateStrToUnixTime(profile.results_shipped_at),
      test_start_at_epoch: dateStrToUnixTime(study?.start_at),
      test_end_at_epoch: dateStrToUnixTime(study?.end_at),
      plan_start_at_epoch: toUnixTime(planStart),
      check_in_start_epoch: toUnixTime(checkInStart),
    }),
  });
}

export const personProperties = (profile: MemberProfile) => buildClassicProfilePersonProperties(profile);
