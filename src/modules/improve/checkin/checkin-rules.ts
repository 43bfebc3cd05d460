import { differenceInDays } from 'date-fns';

import { getRoundedScore } from '~/utils/quantities';

export type CheckinFlow = 'normal' | 'no-meals-logged-last-week' | 'first-week-after-results';

const DAYS_OF_FIRST_WEEK = 7;

/**
 * Whether the results came less than seven days ago. If they came at 10:00, this is true until 10:00 a week
 * later.
 */
export const isFirstWeekAfterResults = (resultsDate: Date | undefined, now: Date): boolean =>
  resultsDate !== undefined && resultsDate <= now && differenceInDays(now, resultsDate) < DAYS_OF_FIRST_WEEK;

interface Basis {
  flow: CheckinFlow;
  /** The score that the next target builds on. */
  baseline: number;
}

const BASELINE_WITHOUT_MEALS = 50;

interface Scores {
  /** Score of the diet before the test. Only set in the first week after the results. */
  initialScore?: number;
  /** Score of last week. Missing if no meals were logged. */
  previousScore?: number;
}

/** Returns the kind of check-in, and the score on which the next target builds. */
export function getCheckinBasis({ initialScore, previousScore }: Scores): Basis {
  if (initialScore !== undefined) {
    return { flow: 'first-week-after-results', baseline: getRoundedScore(initialScore) };
  }
  return previousScore === undefined
    ? { flow: 'no-meals-logged-last-week', baseline: BASELINE_WITHOUT_MEALS }
    : { flow: 'normal', baseline: previousScore };
}

/** Choices for the diet score target of the week. */
export const DIET_SCORE_OPTIONS = [
  {
    id: 1,
    iconName: 'BigArrowUpRight',
    iconColor: 'surfaceBrandPrimary',
    title: 'Level up',
    body: 'Increase your Diet Score by 5 this week & build habits to improve your diet further',
    scoreIncrease: 5,
  },
  {
    id: 2,
    iconName: 'HandOk',
    iconColor: 'scoresGood',
    title: 'Maintain',
    body: 'Consistency is key. Maintain your average Diet Score this week',
    scoreIncrease: 0,
  },
  {
    id: 3,
    iconName: 'HandWaveSimple',
    iconColor: 'secondaryBrandDefault',
    title: 'Take it easy',
    body: 'Don’t set a Diet Score target for this upcoming week',
    scoreIncrease: undefined,
  },
] as const;
export type DietScoreOption = (typeof DIET_SCORE_OPTIONS)[number];

const HIGHEST_BASELINE_TO_LEVEL_UP = 70;

export const getOfferedOptions = (baseline: number): readonly DietScoreOption[] =>
  baseline > HIGHEST_BASELINE_TO_LEVEL_UP
    ? DIET_SCORE_OPTIONS.filter((option) => option.title !== 'Level up')
    : DIET_SCORE_OPTIONS;

/** Returns `undefined` for "Take it easy", which sets no target. */
export const getTargetScore = (baseline: number, option?: DietScoreOption): number | undefined =>
  option?.scoreIncrease === undefined ? undefined : baseline + option.scoreIncrease;
