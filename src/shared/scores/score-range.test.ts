import { getRoundedScore, getScoreRange, useGetScoreAdvice } from './score-range';

it.each([
  [24.9, 20, 'POOR', 'Once in a while'],
  [25, 30, 'FAIR', 'Enjoy in moderation'],
  [54.9, 50, 'FAIR', 'Enjoy in moderation'],
  [55, 60, 'GOOD', 'Enjoy regularly'],
  [84.9, 80, 'GOOD', 'Enjoy regularly'],
  [85, 90, 'EXCELLENT', 'Enjoy freely'],
  [100, 100, 'EXCELLENT', 'Enjoy freely'],
  [105, 110, 'DEFAULT', 'Not yet scored'],
  [null, null, 'DEFAULT', 'Not yet scored'],
  [undefined, undefined, 'DEFAULT', 'Not yet scored'],
])('shows a score of %p as %p', (score, rounded, range, advice) => {
  expect(getRoundedScore(score)).toBe(rounded);
  expect(getScoreRange(rounded)).toBe(range);
  expect(useGetScoreAdvice()(rounded)).toBe(advice);
});
