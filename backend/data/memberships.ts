import { collection } from './collection.ts';

export type Plan = 'MONTHLY' | 'FOUR_MONTHS' | 'TWELVE_MONTHS';

/** The plan that a member bought together with the test; it begins with the results. */
export interface PlanMembership {
  /** The username: there is one for each member. */
  id: string;
  username: string;
  plan: Plan;
  /** The day on which the member said that it shall not renew. */
  cancelledOn?: string;
  /** A state that no date tells of. */
  payment?: 'free_trial' | 'unpaid';
}

export const memberships = collection<PlanMembership>('membership');
