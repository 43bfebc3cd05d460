import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useGetUserContentQuery } from '~/services/learning-journey/endpoints';
import type { AppRoutes } from '~/utils/navigation';

import { learningReport } from './learning-report';

/**
 * Loads a content and its parts. Only the list of its siblings includes the content itself, so that list is
 * loaded as well.
 */
export function useGetContent({ parentId, grandparentId }: NonNullable<AppRoutes['LearningContent']>) {
  useEffect(() => {
    if (!parentId || parentId !== grandparentId) return;
    sentryService.captureException({
      ...learningReport,
      message: 'Loop detected whilst fetching content',
      extra: { parentId, grandparentId },
    });
  }, [parentId, grandparentId]);

  const siblings = useGetUserContentQuery({ parentId: grandparentId }, { skip: !parentId });
  const children = useGetUserContentQuery({ parentId });
  // Chapters can unlock at any time, and the tab that lists them stays mounted.
  useAppStateEffect({ onForeground: () => void children.refetch() });
  return { siblings, content: siblings.currentData?.find(({ id }) => id === parentId), children };
}
