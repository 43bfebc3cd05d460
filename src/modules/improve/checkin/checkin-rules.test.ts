import {
  DIET_SCORE_OPTIONS,
  getCheckinBasis,
  getOfferedOptions,
  getTargetScore,
  isFirstWeekAfterResults,
} from './checkin-rules';

test.each([
  ['seven days ago, an hour later', new Date(2024, 2, 6, 10), true],
  ['seven days ago, an hour earlier', new Date(2024, 2, 6, 8), false],
  ['today', new Date(2024, 2, 13, 8), true],
  ['later today', new Date(2024, 2, 13, 12), false],
  ['never', undefined, false],
])('decides whether it is the first week after results that came %s', (_when, resultsDate, isFirstWeek) => {
  expect(isFirstWeekAfterResults(resultsDate, new Date(2024, 2, 13, 9))).toBe(isFirstWeek);
});

test.each([
  [{ previousScore: 64 }, 'normal', [69, 64, undefined]],
  [{ previousScore: 0 }, 'normal', [5, 0, undefined]],
  [{}, 'no-meals-logged-last-week', [55, 50, undefined]],
  [{ previousScore: 70 }, 'normal', [75, 70, undefined]],
  [{ previousScore: 71 }, 'normal', [71, undefined]],
  [{ initialScore: 69.6, previousScore: 30 }, 'first-week-after-results', [75, 70, undefined]],
])('with the scores %j, the check-in is %s and offers the targets %j', (scores, expectedFlow, targets) => {
  const { flow, baseline } = getCheckinBasis(scores);
  expect(flow).toBe(expectedFlow);
  expect(getOfferedOptions(baseline).map((option) => getTargetScore(baseline, option))).toEqual(targets);
  expect(getOfferedOptions(baseline).at(-1)).toBe(DIET_SCORE_OPTIONS[2]);
});
