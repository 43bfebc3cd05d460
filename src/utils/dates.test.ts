import { getCrashReports } from '~/platform/crash-reports/reports';

import {
  calendarDaysBetweenTwoDates,
  convertHHmmToDate,
  newDateWithArgs,
  roundTimeToNearestQuarter,
} from './dates';
import { formatDuration, formatRecipeTime } from './format-dates';

describe('newDateWithArgs', () => {
  it.each(['2025-03-04', '2025-3-4'])('reads %s as local midnight', (text) => {
    expect(newDateWithArgs(text)).toEqual(new Date(2025, 2, 4));
  });

  it('reads timestamps with and without a time zone', () => {
    expect(newDateWithArgs('2025-03-04T10:00:00Z').getTime()).toBe(Date.UTC(2025, 2, 4, 10));
    expect(newDateWithArgs('2025-03-04T10:00:00')).toEqual(new Date(2025, 2, 4, 10));
    expect(newDateWithArgs(null).getTime()).toBe(0);
    expect(newDateWithArgs(undefined).getTime()).toBeNaN();
  });

  it.each(['2025-03-04T10:00Z', '04/03/2025', ''])('reports "%s" and throws', (text) => {
    expect(() => newDateWithArgs(text)).toThrow('is invalid for conversion.');
    expect(getCrashReports().at(-1)).toMatchObject({
      title: 'Date Conversion Error',
      extra: { dateToInstantiate: text },
    });
  });
});

it('counts calendar days, not hours', () => {
  expect(
    calendarDaysBetweenTwoDates({ start: new Date(2025, 2, 1, 23, 59), end: new Date(2025, 2, 2, 0, 1) }),
  ).toBe(1);
});

it('formats durations', () => {
  expect([75, 120, 45, 0].map(formatRecipeTime)).toEqual(['1 hr 15 mins', '2 hrs', '45 mins', '0 mins']);
  expect([90, 120, 1, 0].map(formatDuration)).toEqual(['1 hour 30 mins', '2 hours', '1 min', undefined]);
});

it('reads times only as HH:MM, and rounds down to a quarter of an hour', () => {
  expect(convertHHmmToDate('07:05').getHours()).toBe(7);
  expect(() => convertHHmmToDate('7:05')).toThrow('Expected format: HH:MM');
  expect(roundTimeToNearestQuarter(new Date(2025, 0, 1, 10, 59, 30))).toEqual(
    new Date(2025, 0, 1, 10, 45, 0),
  );
});
