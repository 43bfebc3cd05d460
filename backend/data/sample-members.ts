import type { Clock } from '../clock.ts';
import { accounts } from '../identity/accounts.ts';
import { hashPassword } from '../identity/passwords.ts';
import { addDays, dayOf } from '../rules/days.ts';
import { startOfStudy } from '../rules/study.ts';
import { transaction, type Database } from './database.ts';
import { addSampleHealthAnswers } from './health-answers.ts';
import { members, type Member, type Study } from './members.ts';
import { memberships, type PlanMembership } from './memberships.ts';
import { userPrograms } from './programs.ts';
import { addSampleCheckin } from './sample-checkins.ts';
import { addSampleCommunity } from './sample-community.ts';
import { addSampleMeals } from './sample-meals.ts';

export const SAMPLE_PASSWORD = 'kiv-sample';

interface Sample {
  username: string;
  firstName: string;
  about: string;
  role: Member['role'];
  hasAccess?: boolean;
  study?: Partial<Study>;
  membership?: Pick<PlanMembership, 'plan'> & { isCancelled?: true };
  /** Which day of the study today is; 0 while no test day has been chosen. */
  studyDay?: number;
  /** The programme that the member has just begun. */
  program?: string;
  /** How many days up to yesterday have logged meals. */
  daysWithMeals?: number;
}

/** Who comes with a new database. Nobody stands for the anonymous start: choose "Start for free" in the app. */
export const sampleMembers: Sample[] = [
  { username: 'fiona', firstName: 'Fiona', about: 'free, first day', role: 'FREE' },
  { username: 'frank', firstName: 'Frank', about: 'free, with a history', role: 'FREE', daysWithMeals: 12 },
  {
    username: 'paula',
    firstName: 'Paula',
    about: 'paid, before the results',
    role: 'PREMIUM',
    studyDay: 3,
    study: { type: 'PRODUCT1_P3', cohort: 'LL' },
    membership: { plan: 'FOUR_MONTHS' },
  },
  {
    username: 'rosa',
    firstName: 'Rosa',
    about: 'paid, with results',
    role: 'PREMIUM',
    studyDay: 60,
    daysWithMeals: 28,
    membership: { plan: 'TWELVE_MONTHS' },
    program: 'foundations-3-8',
  },
  {
    username: 'lars',
    firstName: 'Lars',
    about: 'paid once, access has ended',
    role: 'PREMIUM',
    studyDay: 100,
    hasAccess: false,
    membership: { plan: 'MONTHLY', isCancelled: true },
  },
  {
    username: 'stella',
    firstName: 'Stella',
    about: 'staff',
    role: 'STAFF',
    studyDay: 60,
    daysWithMeals: 7,
    membership: { plan: 'MONTHLY' },
  },
];

export const sampleEmail = (username: string) => `${username}@kiv.test`;

const DAYS_UNTIL_CHECKIN = 21;

// Slow to make, by design, so that all databases of a process share it.
const samplePassword = hashPassword(SAMPLE_PASSWORD);

/** Fills an empty database. */
export async function addSampleMembers(database: Database, clock: Clock): Promise<void> {
  if (members(database).all().length > 0) return;
  const password = await samplePassword;
  const today = dayOf(clock.now(), 'UTC');
  transaction(database, () => {
    addSampleCommunity(database, clock.now());
    for (const sample of sampleMembers) {
      const { username, studyDay, daysWithMeals = 0, membership, program: programId } = sample;
      const email = sampleEmail(username);
      const createdAt = `${addDays(today, -Math.max(studyDay ?? 0, daysWithMeals))}T07:30:00.000Z`;
      accounts(database).save({ id: `account-${username}`, username, email, password, createdAt });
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
        study: studyDay === undefined ? undefined : sampleStudy(startOfStudy(today, studyDay), sample.study),
      });
      if (membership) {
        const { plan, isCancelled } = membership;
        const cancelledOn = isCancelled && createdAt.slice(0, 10);
        memberships(database).save({ id: username, username, plan, cancelledOn });
      }
      if (studyDay) addSampleHealthAnswers(database, username);
      if (programId) {
        const startedAt = clock.now().toISOString();
        userPrograms(database).save({ id: `${username}-program`, username, programId, startedAt, tasks: {} });
      }
      addSampleMeals(database, username, addDays(today, -daysWithMeals), addDays(today, -1));
      if (membership && daysWithMeals >= DAYS_UNTIL_CHECKIN) addSampleCheckin(database, username, today);
    }
  });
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
    barcode: 'KIV-0001',
    ...different,
  };
}
