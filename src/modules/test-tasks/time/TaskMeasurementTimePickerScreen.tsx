import { useState } from 'react';

import { findCompletedEvent } from '~/domain/test-programme/task-completion';
import { TaskMeasurementTimePicker } from '~/shared/task-screens/TaskMeasurementTimePicker';
import { useOnSelectedMeasurementTimeForEventKey } from '~/shared/task-screens/use-on-selected-measurement-time';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { newDateWithArgs } from '~/utils/dates';
import { useAppRoute } from '~/utils/navigation';

/** Records when a task was done, or corrects it. */
export function TaskMeasurementTimePickerScreen() {
  const { params } = useAppRoute<'TaskMeasurementTimePicker'>();
  const { participantEventKey, testConfigId, participantEventValue: value, ...texts } = params;
  const [now] = useState(() => new Date());
  const { completedEvents } = useParticipantEvents();
  const viewingDate = useJournalViewingDateAsDate();
  const existingEvent = findCompletedEvent(participantEventKey, completedEvents, viewingDate, testConfigId);
  const recordTime = useOnSelectedMeasurementTimeForEventKey();
  return (
    <TaskMeasurementTimePicker
      {...texts}
      initialDateTime={existingEvent ? newDateWithArgs(existingEvent.measured_at) : now}
      ctaLabelType={existingEvent ? 'update' : 'set'}
      onSelectedMeasurementTime={(measuredAt) =>
        recordTime({ participantEventKey, measuredAt, existingEvent, testConfigId, value })
      }
    />
  );
}
