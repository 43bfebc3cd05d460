import { wasAskedBefore } from '~/domain/test-programme/overdue-tasks';
import { findCompletedEvent } from '~/domain/test-programme/task-completion';
import { TaskMeasurementTimePicker } from '~/shared/task-screens/TaskMeasurementTimePicker';
import { useOnSelectedMeasurementTimeForEventKey } from '~/shared/task-screens/use-on-selected-measurement-time';
import { useTimeDone } from '~/shared/task-screens/use-time-done';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppRoute } from '~/utils/navigation';

/** Asks when a task was done, and records or corrects the time. */
export function TaskMeasurementTimePickerScreen() {
  const { params } = useAppRoute<'TaskMeasurementTimePicker'>();
  const { participantEventKey, testConfigId, participantEventValue: value, ...texts } = params;
  const { completedEvents } = useParticipantEvents();
  const viewingDate = useJournalViewingDateAsDate();
  const existingEvent = findCompletedEvent(participantEventKey, completedEvents, viewingDate, testConfigId);
  const isLate = wasAskedBefore(useMemberProgramme(), participantEventKey, viewingDate);
  const timeDone = useTimeDone(existingEvent?.measured_at);
  const recordTime = useOnSelectedMeasurementTimeForEventKey();
  return (
    <TaskMeasurementTimePicker
      {...texts}
      initialDateTime={timeDone}
      isLate={isLate}
      ctaLabelType={existingEvent ? 'update' : 'set'}
      onSelectedMeasurementTime={(measuredAt) =>
        recordTime({ participantEventKey, measuredAt, existingEvent, testConfigId, value })
      }
    />
  );
}
