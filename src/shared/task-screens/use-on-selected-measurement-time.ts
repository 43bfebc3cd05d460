import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { onSubmitParticipantEvent, onUpdateParticipantEvent } from '~/shared/test-programme/record-event';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

const { TaskApplyBloodSugarSensor, TaskDoGutHealthTest, LogGutTransitTime, TaskDoBloodTestResearch } =
  ParticipantEventKey;

/** The tasks for which it matters at what time they were done. */
const timedTasks: readonly string[] = [
  TaskApplyBloodSugarSensor,
  TaskDoGutHealthTest,
  LogGutTransitTime,
  TaskDoBloodTestResearch,
];

interface TimedTask {
  participantEventKey: string;
  measuredAt: Date;
  /** Gets the new time, when the task was done before. */
  existingEvent?: ParticipantEvent;
  testConfigId?: string;
  value?: string;
  /** In place of going back to the diary. */
  onRecorded?: () => void;
}

/** Returns what records the time at which a task was done. Raises an error when it can't be recorded. */
export function useOnSelectedMeasurementTimeForEventKey(): (task: TimedTask) => Promise<void> {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return async ({ participantEventKey: key, measuredAt, existingEvent, testConfigId, value, onRecorded }) => {
    if (!timedTasks.includes(key)) return;
    const finish = onRecorded ?? navigation.popToTop;
    if (existingEvent) await onUpdateParticipantEvent(dispatch, existingEvent, finish, measuredAt);
    else {
      const details = { measuredAt, testConfigurationId: testConfigId, value };
      await onSubmitParticipantEvent(dispatch, key, finish, details);
    }
  };
}
