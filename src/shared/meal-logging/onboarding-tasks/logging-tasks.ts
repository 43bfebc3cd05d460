import { useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';

const Key = ParticipantEventKey;

/** Ways to log a meal that members should try, each with what tells that they did, or don't want to. */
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
  /** The event that takes it off the list. */
  removedBy: string;
}

/** The tasks that the member has not removed, in a fixed order. */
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

/** Whether the member knows a feature; who doesn't is introduced to it first. */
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
