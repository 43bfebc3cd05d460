import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { findRetestOfTask } from '~/domain/test-programme/retests';
import { getStandingEvents } from '~/domain/test-programme/standing-events';
import { findCompletedEvent } from '~/domain/test-programme/task-completion';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import { useTimelineContentForKey } from '~/shared/test-programme/timeline/use-timeline-content';
import { selectDaysSinceStudyStarted, useDaysSinceStudyStarted } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import { AppException } from '~/utils/app-exception';

import { TaskScreenMode } from './task-screen-mode';

interface Task {
  /** Left out by screens that know in another way whether they are done. */
  participantEventKey?: string;
  /** Wins over what would be worked out. */
  initialMode?: number;
  /** In place of the task's event. */
  isDone?: boolean;
  /** In place of the retest that runs on the day. */
  testConfigId?: string;
}

interface TaskState {
  mode: TaskScreenMode;
  completedEvent?: ParticipantEvent;
}

const isMode = (mode: number | undefined): mode is TaskScreenMode =>
  Object.values<number | undefined>(TaskScreenMode).includes(mode);

/** Where the member stands with a task on the day that the diary shows. */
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
    ? findCompletedEvent(key, getStandingEvents(programme, viewingDate), viewingDate, testId)
    : undefined;
  if (isMode(initialMode)) return { mode: initialMode, completedEvent };
  if (isDone ?? completedEvent) return { mode: TaskScreenMode.Completed, completedEvent };
  return { mode: isLater() ? TaskScreenMode.Preview : TaskScreenMode.Incomplete };
}

/** Whether the task's day is still to come. Only a task of the set-up can be asked before the test has a date. */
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
