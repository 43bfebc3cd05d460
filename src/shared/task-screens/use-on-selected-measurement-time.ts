import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { onSubmitParticipantEvent, onUpdateParticipantEvent } from '~/shared/test-programme/record-event';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

const { TaskApplyBloodSugarSensor, TaskDoGutHealthTest, LogGutTransitTime, TaskDoBloodTestResearch } =
  ParticipantEventKey;

/** Tasks for which members enter the time at which they did them. */
const timedTasks: readonly string[] = [
  TaskApplyBloodSugarSensor,
  TaskDoGutHealthTest,
  LogGutTransitTime,
  TaskDoBloodTestResearch,
];

interface TimedTask {
  participantEventKey: string;
  measuredAt: Date;
  /** Set if the member is correcting the time. This event gets the new one. */
  existingEvent?: ParticipantEvent;
  testConfigId?: string;
  value?: string;
  /** Called instead of returning to the diary. */
  onRecorded?: () => void;
}

/**
 * Returns a function that records the time at which a task was done. It rejects if the time can't be saved.
 */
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
