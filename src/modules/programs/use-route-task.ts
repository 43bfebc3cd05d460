import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { selectTaskById } from '~/store/slices/program';
import { useAppNavigation } from '~/utils/navigation';

/** Returns the task with these ids. If there is none, reports an error and closes the screen. */
export function useRouteTask({ levelId, taskId }: { levelId: string; taskId: string }) {
  const { goBack } = useAppNavigation();
  const task = useSelector(selectTaskById(levelId, taskId));
  const isMissing = !task;
  useFocusEffect(
    useCallback(() => {
      if (!isMissing) return;
      sentryService.captureException({
        title: 'Program Error',
        message: 'Task is undefined',
        extra: { taskId, levelId },
      });
      goBack();
    }, [isMissing, taskId, levelId, goBack]),
  );
  return task;
}
