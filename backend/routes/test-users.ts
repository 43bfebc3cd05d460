import { randomBytes } from 'node:crypto';

import { z } from 'zod';

import { staffEmailDomain } from '~/platform/settings/staff-email-domain';
import type { testUsersApi } from '~/services/monolith/test-users';

import type { AnswerTo } from '../answers.ts';
import { transaction } from '../kept/database.ts';
import { mayUseTools } from '../kept/flags.ts';
import { timeZoneOfMember } from '../kept/member-days.ts';
import { members } from '../kept/members.ts';
import { refuse } from '../refusals.ts';
import { createService, readBody } from '../request.ts';
import { countDays, dayOf } from '../rules/days.ts';
import { hashPassword } from '../rules/passwords.ts';
import { NO_TEST_DAY } from '../rules/test-programme/study.ts';
import { addSampleMember, type Sample } from '../samples/sample-members.ts';
import { instant } from '../times.ts';

/**
 * Creates test users at any day of the test, and moves the day of the results, so that testers don't have to
 * wait for months.
 */
export const testUsersService = createService();

const RESULTS_ON_DAY = 40;

const newUser = z.object({
  country: z.enum(['US', 'GB']),
  /** Whether the user wears a sensor. */
  is_study: z.boolean(),
  study_day: z.number().int().min(1).max(100).optional(),
  password: z.string().min(1).max(100).optional(),
});

testUsersService.post('/', async (c): Promise<AnswerTo<typeof testUsersApi, 'createTestUser'>> => {
  const wanted = await readBody(c, newUser);
  const { database, clock, member } = c.var;
  if (member.role !== 'STAFF') return refuse(403, 'Only staff can create test users.');
  const username = `test-${randomBytes(4).toString('hex')}`;
  const { password = randomBytes(6).toString('hex') } = wanted;
  const user: Sample = {
    username,
    firstName: 'Test',
    about: 'made by staff',
    email: username + staffEmailDomain,
    role: 'PREMIUM',
    studyDay: wanted.study_day ?? 0,
    study: {
      country: wanted.country,
      resultsOnDay: RESULTS_ON_DAY,
      ...(wanted.is_study ? { type: 'PRODUCT1_P3', cohort: 'LL' } : {}),
    },
    membership: { plan: 'TWELVE_MONTHS' },
  };
  const hash = await hashPassword(password);
  transaction(database, () => addSampleMember(database, clock, user, hash));
  return c.json({ username, password }, 201);
});

testUsersService.post(
  '/start-insights-phase',
  async (c): Promise<AnswerTo<typeof testUsersApi, 'startInsightsPhase'>> => {
    const { date } = await readBody(c, z.object({ date: instant }));
    const { database, member } = c.var;
    if (!mayUseTools(database, member)) return refuse(403, 'Only testers can move their results.');
    const { study } = member;
    if (!study || study.startAt === NO_TEST_DAY) return refuse(409, 'Choose a test day first.');
    const resultsOnDay = countDays(study.startAt, dayOf(date, timeZoneOfMember(database, member.id))) - 1;
    if (resultsOnDay < 1) return refuse(400, 'Results can’t come before the test day.');
    members(database).update(member.id, { study: { ...study, resultsOnDay } });
    return c.json({});
  },
);
