import { collection } from './collection.ts';

/** What a member's identity token says of them; it decides which edition of the app they see. */
export type Role = 'ANON' | 'FREE' | 'PREMIUM' | 'STAFF';

export interface Study {
  type: 'PRODUCT1' | 'PRODUCT1_P3';
  cohort: string;
  country?: 'GB' | 'US';
  /** The local day before the test day, yyyy-MM-dd. */
  startAt: string;
  /** The study day on which the first results come, where it isn't the usual one. */
  resultsOnDay?: number;
  bloodTests: ('TASSO' | 'DBS' | 'NIGHTINGALE')[];
  setMealType: 'TWO_DAY_MUFFINS' | 'ONE_DAY_MUFFINS' | 'ONE_DAY_COOKIES';
  sensor: 'LIBRE_14_DAY' | 'LIBRE_2_PLUS' | 'LIBRE_3';
  /** The member's account in the app of the sensor's maker. */
  sensorAccount?: { email: string; password: string };
  /** What comes for the retest, where it isn't the kit for the gut alone. */
  retestKit?: 'EFFICACY_GUT_RETEST_KIT' | 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY';
}

export interface Member {
  /** The username: every entry that belongs to the member names it. */
  id: string;
  role: Role;
  createdAt: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  sex?: 'male' | 'female';
  /** yyyy-MM-dd */
  dateOfBirth?: string;
  /** Whether the Classic edition is open to the member. */
  hasAccess: boolean;
  /** Those who bought the test have one. */
  study?: Study;
  legalConsents?: string[];
}

export const members = collection<Member>('member', ['email']);
