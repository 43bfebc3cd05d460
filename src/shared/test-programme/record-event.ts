import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { submitParticipantEvent, updateParticipantEvent } from '~/services/journal/participant-event-thunks';
import type { AppDispatch } from '~/store/store';
import { AppException } from '~/utils/app-exception';

const NOT_SAVED = 'Unable to submit completed event.';

interface EventOptions {
  /** Default: now. */
  measuredAt?: Date;
  level?: number;
  /** Required for a retest: the id of its configuration. */
  testConfigurationId?: string | null;
  value?: string;
}

/**
 * Records that a task is done. Calls `onComplete` once the backend has saved it, and rejects if that fails.
 */
export async function onSubmitParticipantEvent(
  dispatch: AppDispatch,
  event_type: string,
  onComplete: () => void,
  { measuredAt = new Date(), level, testConfigurationId, value }: EventOptions = {},
) {
  const measured_at = measuredAt.toISOString();
  const event = { event_type, measured_at, level, value, test_config_id: testConfigurationId };
  const result = await dispatch(submitParticipantEvent(event));
  if (!submitParticipantEvent.fulfilled.match(result)) throw new AppException(result.payload ?? NOT_SAVED);
  onComplete();
}

/** Changes when a task was done. */
export async function onUpdateParticipantEvent(
  dispatch: AppDispatch,
  event: ParticipantEvent,
  onComplete: () => void,
  measuredAt = new Date(),
) {
  const result = await dispatch(updateParticipantEvent({ ...event, measured_at: measuredAt.toISOString() }));
  if (!updateParticipantEvent.fulfilled.match(result)) throw new AppException(result.payload ?? NOT_SAVED);
  onComplete();
}
