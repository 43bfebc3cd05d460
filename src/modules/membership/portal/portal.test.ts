import type { Membership } from '~/services/membership/types';

import { getIneligibleReasons, type ShownMembership } from './eligibility';
import { describePlan } from './plan-info';

const plan = { nickname: 'GB 12 months', currency: 'gbp', stripe_price_id: 'price-12' };

const membership = (changes: Partial<Membership>): Membership => ({
  status: 'active',
  current_phase: plan,
  future_phases: [],
  formatted_price: '£240',
  formatted_next_payment: '5 Mar 2025',
  formatted_cancellation: '',
  membership_type: '12 month membership',
  ...changes,
});

const cancelled = { cancellation_date: '2025-03-05', formatted_cancellation: '5 Mar 2025' };

test.each<[Partial<Membership>, string]>([
  [{}, 'Renews on 5 Mar 2025 for £240'],
  [{ current_phase: { ...plan, nickname: 'GB monthly rolling' } }, 'Monthly payment on 5 Mar 2025 for £240'],
  [{ formatted_next_payment: '' }, 'Starts when we send you your test results'],
  [{ ...cancelled, formatted_next_payment: '' }, 'Expires on 5 Mar 2025'],
  [{ status: 'not_started' }, 'Starts when we send you your test results*'],
  [{ status: 'free_trial' }, 'Starts on 5 Mar 2025 for £240/month'],
  [{ status: 'free_trial', ...cancelled }, 'Expires on 5 Mar 2025'],
  [
    { status: 'unpaid', current_phase: { ...plan, nickname: 'GB monthly rolling' } },
    'Renews on 5 Mar 2025 for £240',
  ],
  [{ status: 'unpaid', ...cancelled }, 'Expires on 5 Mar 2025'],
])('the plan %j is described as: %s', (changes, text) => {
  expect(describePlan(membership(changes) as ShownMembership)).toBe(text);
});

test('a plan with an unknown status or a future change of price isn’t shown', () => {
  const dearer = { ...plan, stripe_price_id: 'price-13' };
  const reasons = (changes: Partial<Membership>) => getIneligibleReasons(membership(changes));
  expect(reasons({ future_phases: [plan] })).toEqual([]);
  expect(reasons({ status: 'ended', future_phases: [plan, dearer] })).toEqual([
    'unhandled_status',
    'unexpected_future_phases',
  ]);
});
