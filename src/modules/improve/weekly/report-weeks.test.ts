import { getImproveDateLabel, getReportMonths, getReportWeeks, getShortDateMonthLabel } from './report-weeks';

const today = new Date(2024, 2, 13, 18);

test.each([
  ['weeks ago', new Date(2024, 1, 28, 9), ['18 - 24 Feb', '25 Feb - 02 Mar', '03 - 09 Mar', '10 - 16 Mar']],
  ['on a Sunday', new Date(2024, 2, 3), ['25 Feb - 02 Mar', '03 - 09 Mar', '10 - 16 Mar']],
  ['this week', new Date(2024, 2, 12), ['03 - 09 Mar', '10 - 16 Mar']],
  ['never', undefined, ['10 - 16 Mar']],
])('lists the weeks with a report for results that came %s', (_when, shippedAt, weeks) => {
  expect(getReportWeeks(shippedAt, today).map(getImproveDateLabel)).toEqual(weeks);
});

test('no report is older than November 2023', () => {
  const [first] = getReportWeeks(new Date(2022, 5, 1), today);
  expect(first).toEqual({ from: new Date(2023, 10, 5), to: new Date(2023, 10, 11) });
});

test.each([
  ['three', new Date(2024, 1, 28), []],
  ['four', new Date(2024, 1, 21), [['11-17 Feb', '18-24 Feb', '25-2 Mar', '3-9 Mar']]],
  [
    'five',
    new Date(2024, 1, 14),
    [
      ['14-20 Jan', '21-27 Jan', '28-3 Feb', '4-10 Feb'],
      ['11-17 Feb', '18-24 Feb', '25-2 Mar', '3-9 Mar'],
    ],
  ],
])('groups %s past weeks into months of four weeks', (_count, shippedAt, months) => {
  const found = getReportMonths(getReportWeeks(shippedAt, today));
  expect(found.map((month) => month.map(getShortDateMonthLabel))).toEqual(months);
});
