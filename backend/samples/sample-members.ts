import { accounts } from '../kept/accounts.ts';
import type { Clock } from '../kept/clock.ts';
import { transaction, type Database } from '../kept/database.ts';
import { members, type Member } from '../kept/members.ts';
import { memberships } from '../kept/memberships.ts';
import { userPrograms } from '../kept/own-programs.ts';
import { addDays, dayOf } from '../rules/days.ts';
import type { PlanMembership } from '../rules/membership.ts';
import { hashPassword } from '../rules/passwords.ts';
import { startOfStudy, type Study } from '../rules/test-programme/study.ts';
import { programs } from '../tables/programs.ts';
import * as samples from './members/index.ts';
import { addSampleChat } from './sample-chat.ts';
import { addSampleCheckin } from './sample-checkins.ts';
import { addSampleCommunity } from './sample-community.ts';
import { addSampleEvents, addSampleRetest } from './sample-events.ts';
import { addSampleHealthAnswers } from './sample-health-answers.ts';
import { addSampleMeals } from './sample-meals.ts';

export const SAMPLE_PASSWORD = 'kiv-sample';

/** A sample member and what they have done so far. */
export interface Sample {
  username: string;
  firstName: string;
  /** Description in the list of members to sign in as. */
  about: string;
  /** Default: `sampleEmail(username)`. */
  email?: string;
  role: Member['role'];
  hasAccess?: boolean;
  /** Fields that differ from those in `sampleStudy`. */
  study?: Partial<Study>;
  membership?: Pick<PlanMembership, 'plan'> & { isCancelled?: true };
  /** Today's study day: 1 is the test day, and -1 the day before. With 0, no test day is chosen. */
  studyDay?: number;
  /**
   * Events that the member has logged. By default, all that members have usually logged by this study day.
   */
  events?: readonly string[];
  /** Today's day number in the member's second test. */
  retestDay?: number;
  /** Id of the programme that the member has just started. `programState` can change how far they are. */
  program?: string;
  programState?: 'invited' | 'finished';
  /** How many days up to yesterday have logged meals. */
  daysWithMeals?: number;
}

/**
 * The members in every new database. None of them is anonymous: to try that, choose "Start for free" in the
 * app.
 */
export const sampleMembers: Sample[] = Object.values(samples);

export const sampleEmail = (username: string) => `${username}@kiv.test`;

const DAYS_UNTIL_CHECKIN = 21;
/** Days between signing up and the test. In this time, the kit is ordered and sent. */
const DAYS_UNTIL_TEST_DAY = 21;

// Hashing is slow by design, so all databases of a process share this hash.
const samplePassword = hashPassword(SAMPLE_PASSWORD);

/** Adds the sample data if the database has no members yet. */
export async function addSampleMembers(database: Database, clock: Clock, more: Sample[] = []): Promise<void> {
  if (members(database).all().length > 0) return;
  const password = await samplePassword;
  transaction(database, () => {
    addSampleCommunity(database, clock.now());
    addSampleChat(database, clock.now());
    for (const sample of [...sampleMembers, ...more]) addSampleMember(database, clock, sample, password);
  });
}

/** Adds one sample member. `password` must already be hashed. */
export function addSampleMember(database: Database, clock: Clock, sample: Sample, password: string) {
  const today = dayOf(clock.now(), 'UTC');
  const { username, studyDay, daysWithMeals = 0, membership, program: programId } = sample;
  const { email = sampleEmail(username) } = sample;
  const beganOn = addDays(today, -Math.max(studyDay ?? 0, daysWithMeals));
  const createdAt = `${studyDay ? addDays(beganOn, -DAYS_UNTIL_TEST_DAY) : beganOn}T07:30:00.000Z`;
  const study = studyDay === undefined ? undefined : sampleStudy(startOfStudy(today, studyDay), sample.study);
  accounts(database).save({
    id: `account-${username}`,
    username,
    email,
    isEmailProven: true,
    password,
    createdAt,
  });
  members(database).save({
    id: username,
    role: sample.role,
    createdAt,
    email,
    firstName: sample.firstName,
    lastName: 'Sample',
    sex: 'female',
    dateOfBirth: '1985-04-12',
    hasAccess: sample.hasAccess ?? true,
    study,
  });
  if (study) addSampleEvents(database, username, study, today, sample.events);
  if (study && sample.retestDay)
    addSampleRetest(database, username, study, { startAt: addDays(today, 1 - sample.retestDay), today });
  if (membership) {
    const { plan, isCancelled } = membership;
    const cancelledOn = isCancelled && beganOn;
    memberships(database).save({ id: username, username, plan, cancelledOn });
  }
  if (studyDay) addSampleHealthAnswers(database, username);
  if (programId) {
    userPrograms(database).save({
      id: `${username}-program`,
      username,
      programId,
      ...sampleProgress(sample, clock.now().toISOString()),
    });
  }
  addSampleMeals(database, username, addDays(today, -daysWithMeals), addDays(today, -1));
  if (membership && daysWithMeals >= DAYS_UNTIL_CHECKIN) addSampleCheckin(database, username, today);
}

function sampleProgress({ program: id, programState }: Sample, now: string) {
  if (programState === 'invited') return { tasks: {} };
  const levels = programs.find((program) => program.id === id)?.levels ?? [];
  const finished = levels.flatMap(({ tasks }) =>
    tasks.map((task) => [task.id, { endedAt: now, counted: [] }]),
  );
  return { startedAt: now, tasks: programState === 'finished' ? Object.fromEntries(finished) : {} };
}

function sampleStudy(startAt: string, different: Partial<Study> = {}): Study {
  return {
    type: 'PRODUCT1',
    cohort: 'NS',
    country: 'GB',
    startAt,
    bloodTests: ['TASSO'],
    setMealType: 'ONE_DAY_COOKIES',
    sensor: 'LIBRE_2_PLUS',
    sensorAccount: { email: 'sensor@kiv.test', password: 'sensor-sample' },
    ...different,
  };
}
