import type { Study } from '../rules/study.ts';
import { collection } from './collection.ts';

/** What a member's identity token says of them; it decides which edition of the app they see. */
export type Role = 'ANON' | 'FREE' | 'PREMIUM' | 'STAFF';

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
