import { standingOf, type MembershipStanding, type PlanMembership } from '../rules/membership.ts';
import { collection } from './collection.ts';
import { todayOf } from './member-days.ts';
import type { Own } from './own.ts';
import { ownFirstResults } from './testing-cycles.ts';

export const memberships = collection<PlanMembership>('membership');

/** How the member's plan stands today. Free members have none. */
export function ownStanding(own: Own): MembershipStanding | undefined {
  const membership = memberships(own.database).get(own.member.id);
  return membership && standingOf(membership, ownFirstResults(own), todayOf(own));
}

/** Whether the Classic edition is open to the member: whoever has ended their plan keeps it for as long as they have paid. */
export const mayEnter = (own: Own): boolean => own.member.hasAccess && ownStanding(own)?.status !== 'ended';

/** Whether the member meets others, in the clubs and the support groups: what is told there is for those who are in. */
export const mayMeetOthers = (own: Own): boolean =>
  (own.member.role === 'PREMIUM' || own.member.role === 'STAFF') && mayEnter(own);
