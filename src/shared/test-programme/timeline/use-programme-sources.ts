import { together } from '~/shared/lists/together';

import { useTests } from '../use-test-config';
import { useLoadedTimelineContent } from './use-timeline-content';

/** What tells which tasks a day has; `lacksTasks` when some of it didn't load, and a list would look complete without them. */
export function useProgrammeSources() {
  const sources = together({ content: useLoadedTimelineContent(), tests: useTests() });
  return { sources, lacksTasks: sources.error !== undefined && sources.currentData === undefined };
}
