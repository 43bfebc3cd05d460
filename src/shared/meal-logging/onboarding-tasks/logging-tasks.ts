import { useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';

const Key = ParticipantEventKey;

/**
 * Ways to log a meal that members should try. An event of `triedBy` completes the task, and `removedBy`
 * removes it.
 */
const tasks = [
  { id: 'recipe-ocr', triedBy: [Key.TestedRecipeOCR], removedBy: Key.RemovedRecipeOCRTask },
  { id: 'dmm', triedBy: [Key.TestedDMM, Key.TestedDMMInSearch], removedBy: Key.RemovedDMMTask },
  {
    id: 'import-from-web',
    triedBy: [Key.TestedImportFromWeb],
    removedBy: Key.RemovedImportFromWebTask,
  },
  { id: 'barcode-scan', triedBy: [Key.TestedBarcodeScan], removedBy: Key.RemovedBarcodeScanTask },
  { id: 'search', triedBy: [Key.TestedSearch], removedBy: Key.RemovedSearchTask },
] as const;

export type LoggingTaskId = (typeof tasks)[number]['id'];

export interface LoggingTask {
  id: LoggingTaskId;
  isDone: boolean;
  /** Name of the event that removes the task from the list. */
  removedBy: string;
}

/** Returns the tasks that the member hasn't removed, in a fixed order. */
export function useLoggingTasks(): LoggingTask[] {
  const { completedEventNames: events } = useParticipantEvents();
  return useMemo(
    () =>
      tasks
        .filter(({ removedBy }) => !events.has(removedBy))
        .map(({ id, triedBy, removedBy }) => ({
          id,
          removedBy,
          isDone: triedBy.some((event) => events.has(event)),
        })),
    [events],
  );
}

export function useHowManyCompletedOnboardingTasks() {
  const left = useLoggingTasks();
  return { totalTasks: left.length, completedTasks: left.filter(({ isDone }) => isDone).length };
}

/** Returns which features the member has tried. The app introduces a feature before its first use. */
export function useHasTestedOnboardingFeatures() {
  const { completedEventNames: events } = useParticipantEvents();
  return {
    hasTestedRecipeOCR: events.has(Key.TestedRecipeOCR),
    hasTestedDMM: events.has(Key.TestedDMM),
    hasTestedDMMInSearch: events.has(Key.TestedDMMInSearch),
    hasTestedImportFromWeb: events.has(Key.TestedImportFromWeb),
    hasTestedBarcodeScan: events.has(Key.TestedBarcodeScan),
    hasTestedSearch: events.has(Key.TestedSearch),
  };
}
