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

/** Shown if the service fails and there is no earlier response. */
const fallback = ['DAY_SCORE', 'TASK', 'LESSONS'].map((name) => ({ name }));
const fallbackBeforeResults = ['TASK', 'LESSONS'].map((name) => ({ name }));

/** All components except `ERROR`, with sample data if there is some. For testers. */
const everyComponent = Object.keys(companionListComponentsMap)
  .filter((name) => name !== 'ERROR')
  .map((name) => mockedComponents.find((sample) => sample.name === name) ?? { name });

/** Whether to show the lessons card. The foundations programme has its own lessons and replaces it. */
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

/** Returns the components of the home tab that this member sees now, in the order of the service. */
export function useGetCompanionData() {
  const { data, isLoading, isFetching, error, refetch } = useGetCompanionDataQuery();
  const isTester = useShouldMockCompanionAnswer();
  const hasFoodScores = useAppSelector(selectShouldShowFoodScores);
  const areResultsShipped = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const isBeforeResults = useEnableCompanionPreResults() && !areResultsShipped;
  // `error` stays set while the request is repeated, so the fallback stays on the screen.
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
