import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { intercomAnalyticsService } from '~/analytics/classic/providers/intercom';
import { useGetUserProgramQuery } from '~/services/programs/endpoints';
import { mapUserProgram } from '~/services/programs/mappers';
import { ProgramBaseCard } from '~/shared/programs/ProgramBaseCard';
import { ProgramState } from '~/shared/programs/program-types';
import { ProgramNextTaskCard } from '~/shared/programs/ProgramNextTaskCard';
import { ShownProgram } from '~/shared/programs/shown-program';
import {
  openProgram,
  programSlice,
  selectActiveLevelIndex,
  selectActiveTask,
  selectPatchUserProgramIsFetching,
  selectProgramBaseAnalyticsData,
  selectProgramStartedAt,
  selectProgramStartedCardItems,
  selectProgramStatus,
  type ProgramState as Program,
} from '~/store/slices/program';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { useAppNavigation } from '~/utils/navigation';

import { useComponentPayload } from '../list/component-context';
import { useLeaveListWhen } from '../list/display-context';
import { CompanionListItemHeader } from '../templates/CompanionListItemHeader';
import { ProgramIntroductionCard } from './ProgramIntroductionCard';

/**
 * Shows the programme that the member has started, with its next task. If it is completed, shows its
 * introduction.
 */
export function CompanionProgramStarted() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { userProgramId, program, isLoading } = useStartedProgram();
  useLeaveListWhen(!isLoading && !program.programId);
  useKeepRunningProgramActive(program);
  const trackTap = useStartedEvents(program);

  if (isLoading) return <ProgramBaseCard isLoading minHeight={240} />;
  const { programId, programStatus } = program;
  if (programId && programStatus === 'COMPLETED')
    return <ProgramIntroductionCard programId={programId} userProgramId={userProgramId} />;
  const { title = '', levelTitle } = selectProgramStartedCardItems({ program });
  return (
    <View>
      <CompanionListItemHeader
        title={title}
        subtitle={levelTitle}
        onPress={() => {
          trackTap('header');
          dispatch(openProgram(program));
          navigation.navigate('ProgramOverview');
        }}
      />
      <ShownProgram value={program}>
        <ProgramNextTaskCard analyticsSource="companion_program_started" />
      </ShownProgram>
    </View>
  );
}

/** Returns the component's programme. If the service can't be reached, returns the copy in the store. */
function useStartedProgram() {
  const payload = useComponentPayload();
  const userProgramId = payload?.userProgramId ?? '';
  const isChanging = useAppSelector(selectPatchUserProgramIsFetching);
  const { data, isLoading, refetch } = useGetUserProgramQuery(
    { id: userProgramId, locale: getSupportedLocaleStringFromCurrentLanguage() },
    { skip: !userProgramId },
  );
  useFocusEffect(
    useCallback(() => {
      if (userProgramId && !isChanging) void refetch();
    }, [userProgramId, isChanging, refetch]),
  );
  const own = useMemo(() => data && mapUserProgram(data), [data]);
  const remembered = useAppSelector(({ program }) =>
    program.userProgramId === userProgramId ? program : programSlice.getInitialState(),
  );
  return { userProgramId, program: own ?? remembered, isLoading };
}

/**
 * Makes the running programme the active one again after the member has looked at another. What they log
 * counts for the active programme.
 */
function useKeepRunningProgramActive(program: Program) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch((_, getState) => {
        const isNeeded = selectProgramStatus(getState()) !== 'IN_PROGRESS';
        if (isNeeded && program.programStatus === 'IN_PROGRESS') dispatch(openProgram(program));
      });
    }, [dispatch, program]),
  );
}

function useStartedEvents(program: Program) {
  const task_level = 1 + (selectActiveLevelIndex({ program }) ?? 0);
  const task = selectActiveTask({ program });
  const base = selectProgramBaseAnalyticsData({ program });
  const startedAt = selectProgramStartedAt({ program });
  const task_type = task?.taskType;
  const task_title = task?.taskAnalyticsName;

  useEffect(() => {
    const details = { task_level, task_type, task_title, program_state: ProgramState.Started, ...base };
    analyticsService.track({ type: 'program_homepage_card_viewed', ...details });
    if (!startedAt) return;
    const version = [base.program_major_version, base.program_minor_version].filter(Boolean).join('.');
    intercomAnalyticsService.setPersonProperties?.({
      active_program_name: base.program_title,
      active_program_version: version,
      active_program_start_date: startedAt,
      active_program_level: task_level,
    });
  }, [task_level, task_type, task_title, base, startedAt]);

  return (tap_location: string) =>
    analyticsService.track({
      type: 'program_homepage_card_tapped',
      task_level,
      task_type,
      task_title,
      program_state: ProgramState.Started,
      tap_location,
      ...base,
    });
}
