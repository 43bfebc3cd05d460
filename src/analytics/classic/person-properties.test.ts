import type { MemberProfile } from '~/domain/test-programme/member';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';

import { buildClassicProfilePersonProperties, personProperties } from './person-properties';

const profileWith = (fields: Partial<MemberProfile>) =>
  ({ username: 'rosa', studies: [], ...fields }) as unknown as MemberProfile;

const withPlanFrom = (start_date: string) => profileWith({ plans: [{ start_date }] });

it.each([
  ['2025-03-05', 'Wednesday', 5],
  ['2025-03-07', 'Friday', 9],
  ['2025-03-08', 'Saturday', 10],
  ['2025-03-09', 'Sunday', 10],
])('a plan that starts on %s, a %s, has its first check-in on the %ith', (startDate, weekday, checkInDay) => {
  expect(personProperties(withPlanFrom(startDate))).toMatchObject({
    plan_start_at: new Date(2025, 2, Number(startDate.slice(-2)), 9).toISOString(),
    plan_start_day_of_week: weekday,
    check_in_start: new Date(2025, 2, checkInDay, 9).toISOString(),
  });
});

it('reports an invalid date and omits only that date', () => {
  clearCrashReports();
  const properties = personProperties({ ...withPlanFrom('next week'), sex: 'female' });
  expect(properties).toMatchObject({ name: 'rosa', sex: 'female', app: 'KIV combined' });
  expect(properties).not.toHaveProperty('plan_start_at');
  expect(getCrashReports()).toMatchObject([{ title: 'Date Conversion Error' }]);
});

it('shortens long tags and keeps an empty list', () => {
  expect(personProperties(profileWith({ tags: ['x'.repeat(300)] })).tags).toHaveLength(255);
  expect(personProperties(profileWith({ tags: [] })).tags).toBe('');
});

it('adds dates in seconds on request, limited to 32 bits', () => {
  const profile = profileWith({ results_shipped_at: '2040-01-01T00:00:00Z' });
  expect(buildClassicProfilePersonProperties(profile, true)).toMatchObject({
    results_shipped_at_epoch: 2147483640,
    plan_start_at_epoch: 0,
  });
  expect(personProperties(profile)).not.toHaveProperty('results_shipped_at_epoch');
});
