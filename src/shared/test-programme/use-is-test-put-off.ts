import { startOfToday } from 'date-fns';

import { isTestPutOff } from '~/domain/test-programme/sensor';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useSameDate } from '~/utils/use-same-date';

import { useMemberProgramme } from './member-programme';

/** Whether today can't be the test day any more. Until it is known what was eaten, the test goes on. */
export function useIsTestPutOff(): boolean {
  const programme = useMemberProgramme();
  const { data: meals } = useGetMealsForDateQuery(useSameDate(startOfToday()));
  return meals !== undefined && isTestPutOff(programme, meals);
}
