import { startBackend } from 'test/backend';

import { usersApi } from '~/services/monolith/users';

import { membershipEndpoints } from './endpoints';
import {
  formatForCurrency,
  formatMembershipResponse,
  formatPaymentPurpose,
  formatPaymentsResponse,
} from './formatters';
import type { ServerMembership, ServerPayment } from './types';

const DAY_MS = 24 * 3600 * 1000;

const plan = (nickname: string) => ({ nickname, currency: 'gbp', stripe_price_id: 'price' });

test('a cancelled membership ends after its last paid day, and a renewed one is paid for again', async () => {
  const { getMembership, getPayments, getIsMembershipTier } = membershipEndpoints.endpoints;
  const { store, control, log } = await startBackend('rosa');
  const read = () => store.dispatch(getMembership.initiate(undefined, { forceRefetch: true })).unwrap();

  const running = await read();
  expect(running).toMatchObject({
    status: 'active',
    membership_type: '12 month membership',
    formatted_price: '£240',
    formatted_cancellation: '',
  });
  const { payments, upcoming_payments } = await store.dispatch(getPayments.initiate()).unwrap();
  expect(payments.map((one) => one.formatted_payment_purpose)).toContain('12 month membership');
  // The renewal comes last, after the remaining instalments for the test kit.
  expect(upcoming_payments.at(-1)?.formatted_payment_date).toBe(`Due ${running.formatted_next_payment}`);

  await fetch(running.cancellation_url!, { method: 'POST' });
  expect(await read()).toMatchObject({
    formatted_cancellation: running.formatted_next_payment,
    formatted_next_payment: '',
    formatted_price: '',
    cancellation_url: null,
  });
  expect(await store.dispatch(getIsMembershipTier.initiate()).unwrap()).toEqual({ is_membership_tier: true });

  const readAccess = async () =>
    (await store.dispatch(usersApi.endpoints.getProfile.initiate(undefined, { forceRefetch: true })).unwrap())
      .app_access_status;
  const lastDay = Date.parse((await read()).cancellation_date!);
  await control({ time: new Date(lastDay).toISOString() });
  expect(await readAccess()).toBe('Allow');
  await control({ time: new Date(lastDay + DAY_MS).toISOString() });
  expect(await readAccess()).toBe('Deny');

  const readPaid = async () => {
    const answer = await store.dispatch(getPayments.initiate(undefined, { forceRefetch: true })).unwrap();
    const paid = answer.payments.filter((one) => one.payment_purpose?.includes('membership'));
    return paid.map((one) => one.payment_date);
  };
  const before = await readPaid();
  const yearsLater = new Date(lastDay + 800 * DAY_MS).toISOString();
  await control({ time: yearsLater });
  await control({ member: 'rosa', access: 'true' });
  expect(await readAccess()).toBe('Allow');
  expect(await readPaid()).toEqual([yearsLater.slice(0, 10), ...before]);
  await control({ member: 'rosa', payment: 'unpaid' });
  expect(await readPaid()).toEqual(before);
  await control({ member: 'rosa', payment: 'free_trial' });
  expect((await read()).status).toBe('active'); // Her free trial ended when she got her results.
  expect(log).toEqual([]);
});

test('prices, purposes and plans are formatted for members', () => {
  expect([
    formatForCurrency('GBP', 1250),
    formatForCurrency('usd', 3000),
    formatForCurrency('gbp', 5),
  ]).toEqual(['£12.50', '$30', '£0.05']);
  const purposes = [
    ['Test Kit Instalment', 2, 'Test kit (instalment 2 out of 6)'],
    ['test kit instalment', undefined, 'Test kit'],
    ['UK 12 months membership', undefined, '12 month membership'],
    ['Membership for 3 months', undefined, '3 month membership'],
    ['Monthly rolling membership', undefined, 'Monthly membership charge'],
    ['Gut health retest', undefined, 'Gut Health Retest'],
    ['Gift Card', undefined, 'gift card'],
  ] as const;
  for (const [purpose, count, text] of purposes) expect(formatPaymentPurpose(purpose, count)).toBe(text);

  const statusOf = (nickname: string) => {
    const membership: ServerMembership = {
      status: 'not_started',
      current_phase: plan(nickname),
      future_phases: [],
    };
    return formatMembershipResponse(membership).status;
  };
  expect([statusOf('GB monthly rolling'), statusOf('GB Monthly Rolling')]).toEqual(['active', 'not_started']);

  const payment = (change: Partial<ServerPayment>): ServerPayment => ({
    amount: 100,
    currency: 'gbp',
    payment_date: '2025-01-31',
    payment_purpose: 'Retest',
    ...change,
  });
  const answer = formatPaymentsResponse({
    payments: [
      payment({ failure_details: { code: 'declined' } }),
      payment({ payment_purpose: 'N/A' }),
      payment({}),
    ],
    upcoming_payments: [payment({}), payment({ payment_date: 'After your test' })],
  });
  expect(answer.payments.map((one) => one.formatted_payment_date)).toEqual(['31 Jan 2025']);
  expect(answer.upcoming_payments.map((one) => one.formatted_payment_date)).toEqual([
    'Due 31 Jan 2025',
    'After your test',
  ]);
});
