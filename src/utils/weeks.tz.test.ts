import { getPlanOffsetByStartDate, getPlanStartDate } from './weeks';

afterEach(() => jest.useRealTimers());

test.each([
  ['the last minute of a Sunday', new Date(2026, 2, 29, 23, 59), '2026-03-23'],
  ['the first minute of a Monday', new Date(2026, 2, 30, 0, 1), '2026-03-30'],
  ['a Sunday after the clocks went back', new Date(2026, 10, 1, 23, 59), '2026-10-26'],
])('%s belongs to the week that began on its Monday', (_, now, monday) => {
  jest.useFakeTimers({ now });
  expect(getPlanStartDate()).toBe(monday);
  for (let offset = -6; offset <= 1; offset += 1) {
    expect(getPlanOffsetByStartDate(getPlanStartDate(offset))).toBe(offset);
  }
  expect(getPlanOffsetByStartDate('')).toBeUndefined();
  expect(getPlanOffsetByStartDate('soon')).toBeUndefined();
});
