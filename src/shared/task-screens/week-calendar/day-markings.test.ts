import { getDayLook, getWeeksOfInterval } from './day-markings';

const day = (text: string) => new Date(`${text}T00:00`);

it('begins every week on a Monday', () => {
  const weeks = getWeeksOfInterval(new Date('2025-05-04T18:00'), new Date('2025-05-05T06:00'));
  expect(weeks.map((week) => [week.length, week[0]])).toEqual([
    [7, day('2025-04-28')],
    [7, day('2025-05-05')],
  ]);
});

it.each([
  ['2025-03-05', { isDisabled: true, isEnd: true }],
  ['2025-03-06', { isDisabled: false, isEnd: false }],
  ['2025-03-10', { isDisabled: false, isStart: true, isCircle: false, marking: { color: 'teal' } }],
  ['2025-03-11', { isCircle: true, marking: { color: 'yellow' } }],
  ['2025-03-12', { isEnd: true, marking: { color: 'teal' } }],
  ['2025-03-14', { isCircle: true, marking: { color: 'pink' } }],
  ['2025-03-20', { isDisabled: false, isStart: false }],
  ['2025-03-21', { isDisabled: true, isStart: true }],
  ['2025-03-22', { isDisabled: true, isStart: false }],
])('the look of %s depends on the selectable days and on its marks', (text, look) => {
  const marked = {
    days: {
      '2025-03-11': { color: 'yellow', selected: true },
      '2025-03-12': { color: 'pink' },
      '2025-03-14': { color: 'pink' },
    },
    periods: [{ start: '2025-03-10', end: '2025-03-12', marking: { color: 'teal' } }],
  };
  const window = { minDate: new Date('2025-03-06T15:00'), maxDate: new Date('2025-03-20T09:00') };
  expect(getDayLook(day(text), marked, window)).toMatchObject(look);
});
