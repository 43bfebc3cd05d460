import { morningOf } from './days.ts';

test.each([
  ['Europe/London', '2026-03-29T08:00:00.000Z'],
  ['America/Los_Angeles', '2026-03-29T16:00:00.000Z'],
  ['Asia/Kolkata', '2026-03-29T03:30:00.000Z'],
  ['Pacific/Auckland', '2026-03-28T20:00:00.000Z'],
])('morningOf returns 9:00 in %s', (timeZone, moment) => {
  expect(morningOf('2026-03-29', timeZone)).toBe(moment);
});

test('morningOf returns 9:00 even if the clocks changed in the night before', () => {
  expect(morningOf('2026-03-08', 'America/Los_Angeles')).toBe('2026-03-08T16:00:00.000Z');
  expect(morningOf('2026-11-01', 'America/Los_Angeles')).toBe('2026-11-01T17:00:00.000Z');
});
