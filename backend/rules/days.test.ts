import { daysOfPhone, morningOf } from './days.ts';

test.each([
  ['Europe/London', '2026-03-29T08:00:00.000Z'],
  ['America/Los_Angeles', '2026-03-29T16:00:00.000Z'],
  ['Asia/Kolkata', '2026-03-29T03:30:00.000Z'],
  ['Pacific/Auckland', '2026-03-28T20:00:00.000Z'],
])('the morning of a day in %s', (timeZone, moment) => {
  expect(morningOf('2026-03-29', timeZone)).toBe(moment);
});

test('the clocks change in the night before a morning', () => {
  expect(morningOf('2026-03-08', 'America/Los_Angeles')).toBe('2026-03-08T16:00:00.000Z');
  expect(morningOf('2026-11-01', 'America/Los_Angeles')).toBe('2026-11-01T17:00:00.000Z');
});

test.each([
  [
    'a short day in London',
    '2026-03-29T00:00:00.000Z',
    '2026-03-29T22:59:59.999Z',
    '2026-03-29',
    '2026-03-29',
  ],
  [
    'a long day in London',
    '2026-10-24T23:00:00.000Z',
    '2026-10-25T23:59:59.999Z',
    '2026-10-25',
    '2026-10-25',
  ],
  ['a week in Auckland', '2026-02-28T11:00:00.000Z', '2026-03-07T10:59:59.999Z', '2026-03-01', '2026-03-07'],
  ['a day in Honolulu', '2026-03-01T10:00:00.000Z', '2026-03-02T09:59:59.999Z', '2026-03-01', '2026-03-01'],
])('a phone asks for %s', (_, from, to, first, last) => {
  expect(daysOfPhone(Date.parse(from), Date.parse(to))).toEqual([first, last]);
});
