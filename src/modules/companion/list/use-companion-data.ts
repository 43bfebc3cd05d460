import { useEffect } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { CompanionComponent } from '~/services/companion-tab/endpoints';
import { useGetUserProgramsQuery } from '~/services/programs/endpoints';
import { mockedComponents } from '~/shared/companion/mocked-components';
import { useGetCompanionDataQuery, useShouldMockCompanionAnswer } from '~/shared/companion/tab-data';
import {
  useEnableCompanionHomepage,
  useEnableCompanionPreResults,
} from '~/shared/member/use-enable-companion-homepage';
import { useMicrobiomeRetestScanBoxCard } from '~/shared/test-programme/timeline/use-microbiome-retest-scan-box-card';
import {
  selectHasPlanStarted,
  selectMetabolicResultsShippedAt,
  selectShouldShowFoodScores,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { useTodayTasks } from '../cards/use-today-tasks';
import { companionListComponentsMap, isKnownComponent } from './component-map';
import { useHiddenComponents } from './display-context';

/** What the tab shows when its service fails, and has told nothing before. */
const fallback = ['DAY_SCORE', 'TASK', 'LESSONS'].map((name) => ({ name }));
const fallbackBeforeResults = ['TASK', 'LESSONS'].map((name) => ({ name }));

/** All that works, for testers to look at. */
const everyComponent = Object.keys(companionListComponentsMap)
  .filter((name) => name !== 'ERROR')
  .map((name) => mockedComponents.find((sample) => sample.name === name) ?? { name });

/** The lessons make way for the foundations programme, which brings its own. */
function useShowCompanionLessons(): boolean {
  const hasBegun = useAppSelector(selectHasPlanStarted);
  const isBeforeResults = useEnableCompanionPreResults();
  const forUsername = useAppSelector((state) => state.auth.emulateUser);
  const { data: programs } = useGetUserProgramsQuery({ forUsername });
  return (
    (isBeforeResults || hasBegun) &&
    !programs?.some(({ program }) => program.internal_id === 'kiv_foundations')
  );
}

/** The components of the home tab that this member sees now, in the service's order. */
export function useGetCompanionData() {
  const { data, isLoading, isFetching, error, refetch } = useGetCompanionDataQuery();
  const isTester = useShouldMockCompanionAnswer();
  const hasFoodScores = useAppSelector(selectShouldShowFoodScores);
  const areResultsShipped = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const isBeforeResults = useEnableCompanionPreResults() && !areResultsShipped;
  // The error stays while the service is asked again, and so does the list that stands in.
  const failure = isTester || data ? undefined : error;
  useEffect(() => {
    if (failure) analyticsService.track({ type: 'fallback-components-used' });
  }, [failure]);

  const hidden = useHiddenComponents();
  const isHidden: Record<string, boolean> = {
    DAY_SCORE: !useEnableCompanionHomepage() || !hasFoodScores,
    RETESTING_KIT_IN_TRANSIT: !useMicrobiomeRetestScanBoxCard(),
    LESSONS: !useShowCompanionLessons(),
    TASK: useTodayTasks().hasNone,
  };
  const standIn = isBeforeResults ? fallbackBeforeResults : fallback;
  const answer: CompanionComponent[] | undefined = data?.components ?? (failure ? standIn : undefined);
  const all = isTester ? everyComponent : answer;
  const hasStartedGutProgram = all?.some(({ name }) => name === 'GUT_HEALTH_PROGRAM_STARTED') ?? false;
  const components = all?.filter(
    ({ name }) =>
      isKnownComponent(name) &&
      !isHidden[name] &&
      !hidden.has(name) &&
      !(name === 'GUT_HEALTH_PROGRAM_NOT_STARTED_V2' && hasStartedGutProgram),
  );
  const [only, another] = components ?? [];
  const fullScreenComponent =
    only && !another && !['DAY_SCORE', 'LESSONS'].includes(only.name) ? only : undefined;
  return { components, fullScreenComponent, isLoading, isFetching, refetch };
}
