import type { Clock } from '../clock.ts';
import { accounts } from '../identity/accounts.ts';
import { hashPassword } from '../identity/passwords.ts';
import { type Database, transaction } from './database.ts';
import { type Member, members } from './members.ts';

const DAY = 24 * 3600 * 1000;

export const SAMPLE_PASSWORD = 'kivkivkiv';

type Sample = Partial<Member> &
  Pick<Member, 'id' | 'role' | 'firstName'> & { about: string; studyDay?: number };

export const sampleMembers: Sample[] = [
  { id: 'fiona', firstName: 'Fiona', role: 'FREE', about: 'free, first day' },
  { id: 'frank', firstName: 'Frank', role: 'FREE', about: 'free, with some weeks of meals' },
  {
    id: 'paula',
    firstName: 'Paula',
    role: 'PREMIUM',
    about: 'paid, in the test, before the results',
    studyDay: 5,
  },
  { id: 'rosa', firstName: 'Rosa', role: 'PREMIUM', about: 'paid, with results', studyDay: 60 },
  {
    id: 'lars',
    firstName: 'Lars',
    role: 'PREMIUM',
    about: 'paid once, access has ended',
    studyDay: 100,
    hasAccess: false,
  },
  { id: 'stella', firstName: 'Stella', role: 'STAFF', about: 'staff', studyDay: 60 },
];

export const sampleEmail = (username: string) => `${username}@kiv.test`;

export async function addSampleMembers(database: Database, clock: Clock): Promise<void> {
  if (members(database).all().length > 0) return;
  const password = await hashPassword(SAMPLE_PASSWORD);
  const createdAt = clock.now().toISOString();
  transaction(database, () => {
    for (const { about: _, studyDay, ...sample } of sampleMembers) {
      const email = sampleEmail(sample.id);
      members(database).save({
        createdAt,
        email,
        hasAccess: true,
        lastName: 'Sample',
        sex: 'female',
        dateOfBirth: '1985-04-12',
        ...(studyDay !== undefined && {
          study: {
            type: 'PRODUCT1',
            cohort: 'NS',
            country: 'GB',
            startAt: new Date(clock.now().getTime() - studyDay * DAY).toISOString().slice(0, 10),
            bloodTests: ['TASSO'],
            setMealType: 'ONE_DAY_MUFFINS',
            sensor: 'LIBRE_2_PLUS',
          },
        }),
        ...sample,
      });
      accounts(database).save({
        id: `account-${sample.id}`,
        username: sample.id,
        email,
        password,
        createdAt,
      });
    }
  });
}
