import type { Context } from 'hono';

import type { membershipEndpoints } from '~/services/membership/endpoints';
import type { ServerPayment } from '~/services/membership/types';

import type { AnswerTo } from '../answers.ts';
import { todayOf } from '../kept/member-days.ts';
import { memberships, ownStanding } from '../kept/memberships.ts';
import { found } from '../refusals.ts';
import { createService, type MembersOnly } from '../request.ts';
import { kitInstalments, PLANS, type PlanMembership } from '../rules/membership.ts';
import { cancellationAddress } from './membership-portal.ts';

/** The member's membership and payments. */
export const membershipService = createService();

const INSTALMENT_PRICE = 4999;

function readOwn(c: Context<MembersOnly>) {
  const { database, member } = c.var;
  const membership = found(memberships(database).get(member.id), 'membership');
  return { membership, today: todayOf(c.var), standing: found(ownStanding(c.var), 'membership') };
}

const phaseRecord = (c: Context<MembersOnly>, { plan }: PlanMembership) => {
  const { country = 'GB' } = c.var.member.study ?? {};
  return {
    nickname: `${country} ${PLANS[plan].nickname}`,
    currency: currencyOf(c),
    stripe_price_id: `price-${country}-${plan}`.toLowerCase(),
  };
};

const currencyOf = (c: Context<MembersOnly>) => (c.var.member.study?.country === 'US' ? 'usd' : 'gbp');

membershipService.get('/public/membership', (c): AnswerTo<typeof membershipEndpoints, 'getMembership'> => {
  const { membership, standing } = readOwn(c);
  const { status, nextPaymentOn, endsOn } = standing;
  return c.json({
    status,
    current_phase: phaseRecord(c, membership),
    future_phases: [],
    next_payment_value: endsOn ? null : PLANS[membership.plan].price,
    next_payment_date: nextPaymentOn ?? null,
    cancellation_date: endsOn ?? null,
    cancellation_url: status === 'active' && !endsOn ? cancellationAddress(c) : null,
  });
});

membershipService.get('/public/payments', (c): AnswerTo<typeof membershipEndpoints, 'getPayments'> => {
  const { membership, standing, today } = readOwn(c);
  const { nickname, currency } = phaseRecord(c, membership);
  const renewal = (payment_date: string): ServerPayment => ({
    amount: PLANS[membership.plan].price,
    currency,
    payment_date,
    payment_purpose: `${nickname} membership`,
  });
  const instalments = kitInstalments(c.var.member.createdAt).map((payment_date, place): ServerPayment => ({
    amount: INSTALMENT_PRICE,
    currency,
    payment_date,
    payment_purpose: 'Test kit instalment',
    instalment_count: place + 1,
  }));
  const past = [...standing.paidOn.map(renewal), ...instalments].filter(
    ({ payment_date }) => payment_date <= today,
  );
  const next = standing.endsOn ? [] : [renewal(standing.nextPaymentOn ?? 'When your results are ready')];
  const upcoming = [...next, ...instalments.filter(({ payment_date }) => payment_date > today)];
  return c.json({
    payments: past.sort((one, other) => other.payment_date.localeCompare(one.payment_date)),
    // Dates come before the text that replaces an unknown date.
    upcoming_payments: upcoming.sort((one, other) => one.payment_date.localeCompare(other.payment_date)),
  });
});

membershipService.get(
  '/public/membership/is_membership_tier',
  (c): AnswerTo<typeof membershipEndpoints, 'getIsMembershipTier'> =>
    c.json({ is_membership_tier: memberships(c.var.database).get(c.var.member.id) !== undefined }),
);
