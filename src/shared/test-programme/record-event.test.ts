import { startBackend } from 'test/backend';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { ParticipantEventSelectors } from '~/store/slices/journal';

import { onSubmitParticipantEvent, onUpdateParticipantEvent } from './record-event';

it('continues only once the backend has saved the task', async () => {
  const { store, control } = await startBackend('paula');
  const onComplete = jest.fn();
  const measuredAt = new Date('2025-03-04T08:00:00Z');
  await onSubmitParticipantEvent(store.dispatch, ParticipantEventKey.BoxScanned, onComplete, {
    value: 'KIV-1',
  });
  const [event] = ParticipantEventSelectors.selectAll(store.getState());
  await onUpdateParticipantEvent(store.dispatch, event!, onComplete, measuredAt);
  const changed = ParticipantEventSelectors.selectById(store.getState(), event!.id);
  expect(changed).toEqual({ ...event, value: 'KIV-1', measured_at: measuredAt.toISOString() });
  expect(onComplete).toHaveBeenCalledTimes(2);

  await control({ fault: 'offline' });
  const failed = onSubmitParticipantEvent(store.dispatch, ParticipantEventKey.AppReady, onComplete);
  await expect(failed).rejects.toMatchObject({
    name: 'AppException',
    message: 'Network error',
  });
  expect(onComplete).toHaveBeenCalledTimes(2);
});
