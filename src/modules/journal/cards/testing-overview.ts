import { isToday } from 'date-fns';

import type { BlockAndDay } from '~/domain/test-programme/block-days';
import { Cohort } from '~/domain/test-programme/study';
import { settings } from '~/platform/settings';

export type TestingPhase =
  'setup' | 'prepare-for-test-day' | 'test-day' | 'typical-diet' | 'blood-sugar-experiments';

/** From this hour on, the card shows the next phase. */
const EVENING = 20;

function findPhase(
  { contentBlock, dayInBlock }: BlockAndDay,
  hour: number,
  { canExperiment, isTestPutOff }: { canExperiment: boolean; isTestPutOff: boolean },
): TestingPhase | undefined {
  const isEvening = hour >= EVENING;
  if (contentBlock === 'test_day') {
    if (dayInBlock === null || dayInBlock < -1) return 'setup';
    if (dayInBlock === -1) return 'prepare-for-test-day';
    return isEvening || isTestPutOff ? 'typical-diet' : 'test-day';
  }
  if (contentBlock !== '101') return undefined;
  const isLastEvening = dayInBlock !== null && dayInBlock >= 3 && isEvening;
  return isLastEvening && canExperiment ? 'blood-sugar-experiments' : 'typical-diet';
}

const experiments = '1000021-your-blood-sugar-challenges-kiv-102-what-you-need-to-do';

/** Help articles by phase: the first is for members without a sensor, the second for all others. */
const articles: Readonly<Record<TestingPhase, readonly [string, string]>> = {
  setup: ['1000015-overview-of-your-testing-period', '1000016-overview-of-your-testing-period'],
  'prepare-for-test-day': [
    '1000017-how-to-prepare-for-your-test-day',
    '1000018-how-to-prepare-for-your-test-day',
  ],
  'test-day': [
    '1000019-your-kiv-test-day-what-you-need-to-do',
    '1000020-your-kiv-test-day-what-you-need-to-do',
  ],
  'typical-diet': [
    '1000009-your-diet-assessment-kiv-101-what-you-need-to-do',
    '1000010-your-diet-assessment-kiv-101-what-you-need-to-do',
  ],
  'blood-sugar-experiments': [experiments, experiments],
};

export interface TestingOverview {
  phase: TestingPhase;
  /** Address of the help article about this phase. */
  url: string;
}

/**
 * Returns the current phase of the tests. Returns `undefined` if `date` isn't today, or if the test period
 * hasn't begun or is over.
 */
export function getTestingOverview(
  place: BlockAndDay,
  date: Date,
  { cohort, isSensorOn, isTestPutOff }: { cohort?: Cohort; isSensorOn: boolean; isTestPutOff: boolean },
): TestingOverview | undefined {
  const canExperiment = isSensorOn && cohort !== Cohort.NS;
  const phase = isToday(date)
    ? findPhase(place, new Date().getHours(), { canExperiment, isTestPutOff })
    : undefined;
  if (!phase) return undefined;
  const [withoutSensor, withSensor] = articles[phase];
  const article = cohort === Cohort.NS ? withoutSensor : withSensor;
  return { phase, url: `${settings.helpCentreHost}/en/articles/${article}` };
}
