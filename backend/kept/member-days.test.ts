import { openDatabase } from './database.ts';
import { saveTimeZoneIfReachable, latestDayOf } from './member-days.ts';
import type { Own } from './own.ts';

test.each([
  ['a flight over the date line', 9 * 60, ['Pacific/Honolulu', 'Pacific/Auckland'], 'Pacific/Auckland'],
  ['half the world within minutes', 1, ['Europe/London', 'Asia/Tokyo'], 'Europe/London'],
  [
    'half the world in short steps',
    1,
    ['Europe/London', 'Europe/Moscow', 'Asia/Dhaka', 'Asia/Tokyo'],
    'Europe/Moscow',
  ],
])('a member’s time zone only changes as fast as they can travel: %s', (_, minutes, told, place) => {
  const database = openDatabase(':memory:');
  const time = Date.parse('2027-01-12T10:00:00Z');
  const places = told.map((zone, step) =>
    saveTimeZoneIfReachable(database, 'anna', zone, new Date(time + step * minutes * 60_000)),
  );
  expect(places.at(-1)).toBe(place);
});

test('the member’s current day can be read even if nothing can be saved', () => {
  const database = openDatabase(':memory:');
  const readOn = (day: string) =>
    latestDayOf({ database, member: { id: 'anna' }, clock: { now: () => new Date(day) } } as Own);
  readOn('2027-01-12');
  database.exec('PRAGMA query_only = ON');
  expect(readOn('2027-01-13')).toBe('2027-01-13');
});
