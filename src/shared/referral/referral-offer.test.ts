import { createReferralOffer, isQuiet } from './referral-offer';

const rosa = { username: 'rosa', firstName: 'Ro & Sa', country: 'gb' };

test('the link contains the campaign and the member, and a name can’t add parameters to it', () => {
  const { url } = createReferralOffer(rosa, 'app-menu')!;
  expect(url).toMatch(/\/refer-a-friend-v2\?/);
  expect([...new URL(url).searchParams]).toEqual([
    ['campaign', 'GB_REF_1M10P'],
    ['username', 'rosa'],
    ['firstname', 'Ro & Sa'],
    ['country', 'GB'],
    ['source', 'app-menu'],
  ]);
  for (const missing of [
    { country: 'FR' },
    { country: undefined },
    { firstName: '' },
    { username: undefined },
  ])
    expect(createReferralOffer({ ...rosa, ...missing }, 'app-menu')).toBeUndefined();
});

test('the home tab hides the offer for 14 full days after a tap', () => {
  const now = new Date('2025-03-20T12:00:00Z');
  expect(isQuiet('2025-03-06T12:00:01Z', now)).toBe(true);
  expect(isQuiet('2025-03-06T12:00:00Z', now)).toBe(false);
  expect(isQuiet(undefined, now)).toBe(false);
});
