import type { Study } from './study';

export const UserType = {
  TesterUserType: 'tester',
  FreeUserType: 'free_user',
  ProductUserType: 'product',
} as const;
export type UserType = (typeof UserType)[keyof typeof UserType];

/** The profile of a Classic member, as the server sends it. */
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
  /**
   * Day on which the blood results arrived. Missing before that. For testers, the app uses this date instead
   * of those in the test results.
   */
  results_shipped_at?: string;
  tags?: string[];
  /** Proves to the support chat who the member is. */
  intercom_user_hash_android?: string;
  plans?: { start_date?: string }[];
  /** The first is the primary one. */
  studies: Study[];
}
