import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useMessage } from '~/shared/messages/use-message';
import { selectDaysSinceStudyStarted } from '~/store/slices/auth-selectors';
import {
  didSeeLoggingOnboardingTasksCompleted,
  selectHasSeenLoggingOnboardingTasksCompleted,
} from '~/store/slices/has-seen-ui';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/logging-onboarding';
import { t } from '~/translations/i18n';

import { useHowManyCompletedOnboardingTasks } from './logging-tasks';

/** First and last day of the study on which each screen offers the tasks. */
const windows = { JournalScreen: [3, 4], SearchScreen: [2, 14] } as const;

type Place = keyof typeof windows;

export function selectIsInWindow(state: Parameters<typeof selectDaysSinceStudyStarted>[0], place: Place) {
  const day = selectDaysSinceStudyStarted(state, new Date());
  const [first, last] = windows[place];
  return day !== null && day >= first && day <= last;
}

/**
 * Whether to show the card with the tasks on a screen. When no task is left, the search screen congratulates
 * the member once.
 */
export function useShowLoggingOnboardingTasks(place: Place): boolean {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { totalTasks, completedTasks } = useHowManyCompletedOnboardingTasks();
  const isInWindow = useAppSelector((state) => selectIsInWindow(state, place));
  const wasCongratulated = useAppSelector(selectHasSeenLoggingOnboardingTasksCompleted);

  const isComplete = completedTasks === totalTasks;
  const isToBeCongratulated = place === 'SearchScreen' && isInWindow && isComplete && !wasCongratulated;
  useFocusEffect(
    useCallback(() => {
      if (!isToBeCongratulated) return;
      dispatch(didSeeLoggingOnboardingTasksCompleted());
      analyticsService.track({ type: 'logging_onboarding_tasks_completed' });
      const body = t('logging-onboarding.tasks-screen.all-tasks-completed-message');
      showToast(body);
    }, [isToBeCongratulated, dispatch, showToast]),
  );
  return isInWindow && !isComplete;
}
