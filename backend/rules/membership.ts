import { addMonths, dayOf } from './days.ts';
import type { FirstResults } from './first-results.ts';

export type Plan = 'MONTHLY' | 'FOUR_MONTHS' | 'TWELVE_MONTHS';

/** The plan that a member bought together with the test; it begins with the results. */
export interface PlanMembership {
  /** The username: there is one for each member. */
  id: string;
  username: string;
  plan: Plan;
  /** The day on which the member said that it shall not renew. */
  cancelledOn?: string;
  /** The last time that it was taken up again after its end, and the days on which it was paid for before. */
  renewal?: { on: string; paidBefore: string[] };
  /** A state that no date tells of. */
  payment?: 'free_trial' | 'unpaid';
}

/** Prices are in pence or cents, for each period. */
export const PLANS: Record<Plan, { nickname: string; months: number; price: number }> = {
  MONTHLY: { nickname: 'monthly rolling', months: 1, price: 3499 },
  FOUR_MONTHS: { nickname: '4 months', months: 4, price: 9999 },
  TWELVE_MONTHS: { nickname: '12 months', months: 12, price: 24000 },
};

export interface MembershipStanding {
  status: 'not_started' | 'free_trial' | 'active' | 'unpaid' | 'ended';
  /** The days on which it was paid for. */
  paidOn: string[];
  /** Missing before the results, but for a trial, which ends with them; and once the renewal is cancelled. */
  nextPaymentOn?: string;
  /** The last day of a cancelled one. */
  endsOn?: string;
}

/** How a membership stands today: it begins with the results and renews after each period until it is cancelled. */
export function standingOf(
  { plan, cancelledOn, renewal, payment }: PlanMembership,
  { bloodOn }: FirstResults,
  today: string,
): MembershipStanding {
  const firstDay = renewal?.on ?? bloodOn;
  if (!firstDay || firstDay > today) {
    if (payment !== 'free_trial') return { status: 'not_started', paidOn: [] };
    return { status: payment, paidOn: [], nextPaymentOn: firstDay };
  }
  const lastDay = cancelledOn && cancelledOn < today ? cancelledOn : today;
  const paidOn: string[] = [];
  const periodFrom = (number: number) => addMonths(firstDay, number * PLANS[plan].months);
  while (periodFrom(paidOn.length) <= lastDay) paidOn.push(periodFrom(paidOn.length));
  const nextPeriod = periodFrom(paidOn.length);
  if (payment === 'unpaid') paidOn.pop(); // it is the latest payment that failed
  if (renewal) paidOn.unshift(...renewal.paidBefore);
  const status = payment === 'unpaid' ? payment : 'active'; // a trial is over by now
  if (!cancelledOn) return { status, paidOn, nextPaymentOn: nextPeriod };
  return { status: nextPeriod >= today ? status : 'ended', paidOn, endsOn: nextPeriod };
}

const KIT_INSTALMENTS = 6;

/** The days on which the instalments of the test kit are due: the first with the order, then every month. */
export function kitInstalments(orderedAt: string): string[] {
  const firstDay = dayOf(orderedAt, 'UTC');
  return Array.from({ length: KIT_INSTALMENTS }, (_, number) => addMonths(firstDay, number));
}
