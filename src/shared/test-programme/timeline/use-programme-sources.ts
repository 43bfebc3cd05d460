import { together } from '~/shared/lists/together';

import { useTests } from '../use-test-config';
import { useLoadedTimelineContent } from './use-timeline-content';

/**
 * Loads the data that decides which tasks a day has. If `lacksTasks` is true, some of it couldn't be loaded,
 * and a list of tasks would be incomplete.
 */
export function useProgrammeSources() {
  const sources = together({ content: useLoadedTimelineContent(), tests: useTests() });
  return { sources, lacksTasks: sources.error !== undefined && sources.currentData === undefined };
}
