import { addMonths, dayOf } from './days.ts';
import type { FirstResults } from './test-programme/first-results.ts';

export type Plan = 'MONTHLY' | 'FOUR_MONTHS' | 'TWELVE_MONTHS';

/** The membership that a member bought together with the test. It begins with the blood results. */
export interface PlanMembership {
  /** The username, because each member has only one membership. */
  id: string;
  username: string;
  plan: Plan;
  /** Day on which the member cancelled the renewal. */
  cancelledOn?: string;
  /**
   * Set if the member renewed the membership after it had ended: the day of the last renewal, and all payment
   * days before it.
   */
  renewal?: { on: string; paidBefore: string[] };
  /** Missing if the member pays as usual. */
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
  /** Days of the payments so far. */
  paidOn: string[];
  /**
   * Missing once the membership is cancelled. Before the membership begins, only free trials have this date,
   * as soon as it is known.
   */
  nextPaymentOn?: string;
  /** Last day of a cancelled membership. */
  endsOn?: string;
}

/**
 * Returns the state of a membership today. It begins with the blood results, and renews after each period
 * until it is cancelled.
 */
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
  if (payment === 'unpaid') paidOn.pop(); // the latest payment has failed
  if (renewal) paidOn.unshift(...renewal.paidBefore);
  const status = payment === 'unpaid' ? payment : 'active'; // a free trial has ended by now
  if (!cancelledOn) return { status, paidOn, nextPaymentOn: nextPeriod };
  return { status: nextPeriod >= today ? status : 'ended', paidOn, endsOn: nextPeriod };
}

const KIT_INSTALMENTS = 6;

/**
 * Returns the days on which the instalments for the test kit are due: on the day of the order, then every
 * month.
 */
export function kitInstalments(orderedAt: string): string[] {
  const firstDay = dayOf(orderedAt, 'UTC');
  return Array.from({ length: KIT_INSTALMENTS }, (_, number) => addMonths(firstDay, number));
}
