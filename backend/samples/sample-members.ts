import { accounts } from '../kept/accounts.ts';
import type { Clock } from '../kept/clock.ts';
import { transaction, type Database } from '../kept/database.ts';
import { members, type Member } from '../kept/members.ts';
import { memberships } from '../kept/memberships.ts';
import { userPrograms } from '../kept/own-programs.ts';
import { addDays, dayOf } from '../rules/days.ts';
import type { PlanMembership } from '../rules/membership.ts';
import { hashPassword } from '../rules/passwords.ts';
import { startOfStudy, type Study } from '../rules/study.ts';
import { programs } from '../tables/programs.ts';
import * as samples from './members/index.ts';
import { addSampleChat } from './sample-chat.ts';
import { addSampleCheckin } from './sample-checkins.ts';
import { addSampleCommunity } from './sample-community.ts';
import { addSampleEvents, addSampleRetest } from './sample-events.ts';
import { addSampleHealthAnswers } from './sample-health-answers.ts';
import { addSampleMeals } from './sample-meals.ts';

export const SAMPLE_PASSWORD = 'kiv-sample';

/** A member to order, and what lies behind them. */
export interface Sample {
  username: string;
  firstName: string;
  /** Told to whoever looks for somebody to sign in as. */
  about: string;
  /** Where it isn't the usual one. */
  email?: string;
  role: Member['role'];
  hasAccess?: boolean;
  /** What differs from the usual test; `resultsOnDay` among it. */
  study?: Partial<Study>;
  membership?: Pick<PlanMembership, 'plan'> & { isCancelled?: true };
  /** Which day of the study today is: 1 on the test day, -1 on the day before, 0 while none has been chosen. */
  studyDay?: number;
  /** What they have done of the test programme; else all that those who came so far usually have. */
  events?: readonly string[];
  /** Which day of their second test today is. */
  retestDay?: number;
  /** The programme that the member has just begun, unless `programState` says something else. */
  program?: string;
  programState?: 'invited' | 'finished';
  /** How many days up to yesterday have logged meals. */
  daysWithMeals?: number;
}

/** Who comes with a new database. Nobody stands for the anonymous start: choose "Start for free" in the app. */
export const sampleMembers: Sample[] = Object.values(samples);

export const sampleEmail = (username: string) => `${username}@kiv.test`;

const DAYS_UNTIL_CHECKIN = 21;
/** A kit is bought, sent and opened before its tests begin. */
const DAYS_UNTIL_TEST_DAY = 21;

// Slow to make, by design, so that all databases of a process share it.
const samplePassword = hashPassword(SAMPLE_PASSWORD);

/** Fills an empty database. */
export async function addSampleMembers(database: Database, clock: Clock, more: Sample[] = []): Promise<void> {
  if (members(database).all().length > 0) return;
  const password = await samplePassword;
  transaction(database, () => {
    addSampleCommunity(database, clock.now());
    addSampleChat(database, clock.now());
    for (const sample of [...sampleMembers, ...more]) addSampleMember(database, clock, sample, password);
  });
}

/** The password is handed over as it is stored. */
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
