import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { useParticipantEvents } from './use-participant-events';

/** Whether the member wears a blood-sugar sensor now. */
export function useIsSensorOn(): boolean {
  const { completedEventNames: done } = useParticipantEvents();
  const { TaskApplyBloodSugarSensor, TaskRemoveBloodSugarSensor } = ParticipantEventKey;
  return done.has(TaskApplyBloodSugarSensor) && !done.has(TaskRemoveBloodSugarSensor);
}
