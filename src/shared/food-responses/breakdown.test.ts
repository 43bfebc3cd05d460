import { listBreakdownSegments } from './breakdown';

it.each([
  [{ Good: 0.5, Excellent: 99.5 }, { Excellent: '100%' }],
  [
    { Bad: 3, Good: 97 },
    { Bad: undefined, Good: '97%' },
  ],
  [
    { 'No Impact': 1, Bad: 1 },
    { Bad: '50%', 'No Impact': '50%' },
  ],
  [{ Good: 0 }, {}],
])('%j is drawn as %j', (breakdown, drawn) => {
  const segments = listBreakdownSegments(breakdown);
  expect(segments.map(({ rank, percentage }) => [rank, percentage])).toEqual(Object.entries(drawn));
});
