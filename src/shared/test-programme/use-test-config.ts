import { addDays, isWithinInterval, startOfDay } from 'date-fns';

import { calculateRetestOverdueEndDate, MAX_DAYS_BEFORE_RETEST_START } from '~/domain/test-programme/retests';
import { useGetLatestTestConfigQuery, type TestConfiguration } from '~/services/testing-cycle/endpoints';
import { newDateWithArgs } from '~/utils/dates';

interface StartedConfig extends TestConfiguration {
  startDate: Date;
}

function isActive({ startDate }: StartedConfig, day: Date): boolean {
  const start = startOfDay(addDays(startDate, MAX_DAYS_BEFORE_RETEST_START));
  return isWithinInterval(day, { start, end: calculateRetestOverdueEndDate(startDate) });
}

/** The tests and retests that have a start date: the one that starts last, and the one that runs on that day. */
export function findTestConfigs(configs: readonly TestConfiguration[], day: Date) {
  const started = configs
    .flatMap((config): StartedConfig[] =>
      config.test_start_date ? [{ ...config, startDate: newDateWithArgs(config.test_start_date) }] : [],
    )
    .sort((one, other) => Number(one.startDate) - Number(other.startDate));
  return {
    mostRecentTestConfig: started.at(-1),
    activeTestConfig: started.find((config) => isActive(config, startOfDay(day))),
  };
}

export function useTestConfig(date: Date) {
  const { data } = useGetLatestTestConfigQuery();
  return findTestConfigs(data?.test_configurations ?? [], date);
}
