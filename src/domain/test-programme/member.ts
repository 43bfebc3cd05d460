import type { Study } from './study';

export const UserType = {
  TesterUserType: 'tester',
  FreeUserType: 'free_user',
  ProductUserType: 'product',
} as const;
export type UserType = (typeof UserType)[keyof typeof UserType];

/** The Classic member's profile, as the server gives it. */
export interface MemberProfile {
  username: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  user_type: UserType;
  sex?: string;
  /** A local date. */
  date_of_birth?: string;
  app_access_status: 'Allow' | 'Deny';
  /** Only testers have it here; the results of others come with their testing cycles. */
  results_shipped_at?: string;
  tags?: string[];
  /** Proves to the support chat that it is this member. */
  intercom_user_hash_android?: string;
  plans?: { start_date?: string }[];
  /** The first is the primary one. */
  studies: Study[];
}
