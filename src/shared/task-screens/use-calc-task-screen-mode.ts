import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { findRetestOfTask } from '~/domain/test-programme/retests';
import { getValidEvents } from '~/domain/test-programme/valid-events';
import { findCompletedEvent } from '~/domain/test-programme/task-completion';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import { useTimelineContentForKey } from '~/shared/test-programme/timeline/use-timeline-content';
import { selectDaysSinceStudyStarted, useDaysSinceStudyStarted } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import { AppException } from '~/utils/app-exception';

import { TaskScreenMode } from './task-screen-mode';

interface Task {
  /** Not needed if `isDone` is given. */
  participantEventKey?: string;
  /** Replaces the calculated mode. */
  initialMode?: number;
  /** Whether the task is done. Default: whether it has an event. */
  isDone?: boolean;
  /** Id of the retest that the task belongs to. Default: the retest on the day that the diary shows. */
  testConfigId?: string;
}

interface TaskState {
  mode: TaskScreenMode;
  completedEvent?: ParticipantEvent;
}

const isMode = (mode: number | undefined): mode is TaskScreenMode =>
  Object.values<number | undefined>(TaskScreenMode).includes(mode);

/** Returns the state of a task on the day that the diary shows. */
export function useCalcTaskScreenMode({
  participantEventKey: key,
  initialMode,
  isDone,
  testConfigId,
}: Task): TaskState {
  const viewingDate = useJournalViewingDateAsDate();
  const programme = useMemberProgramme();
  const isLater = useIsLater(key);

  const testId = testConfigId ?? findRetestOfTask(key, programme.findTests(viewingDate))?.test_config_id;
  const completedEvent = key
    ? findCompletedEvent(key, getValidEvents(programme, viewingDate), viewingDate, testId)
    : undefined;
  if (isMode(initialMode)) return { mode: initialMode, completedEvent };
  if (isDone ?? completedEvent) return { mode: TaskScreenMode.Completed, completedEvent };
  return { mode: isLater() ? TaskScreenMode.Preview : TaskScreenMode.Incomplete };
}

/**
 * Returns a function that tells whether the task's day is still to come. It throws if the test has no date,
 * unless the task belongs to the set-up.
 */
function useIsLater(key: string | undefined): () => boolean {
  const content = useTimelineContentForKey(key);
  const places = useAppSelector((state) => (key ? state.content.timelineSchedule?.byKey[key] : undefined));
  const viewingDate = useJournalViewingDateAsDate();
  const viewingDay = useDaysSinceStudyStarted(viewingDate);
  const today = useAppSelector((state) => selectDaysSinceStudyStarted(state, new Date()));
  return () => {
    if (content && places?.some(([, day]) => day === 'setup')) return false;
    if (viewingDay === null || today === null) {
      throw new AppException(
        `Missing viewing date, non setup task should not be visible without this. (${viewingDate.toISOString()})`,
      );
    }
    return viewingDay > today;
  };
}
