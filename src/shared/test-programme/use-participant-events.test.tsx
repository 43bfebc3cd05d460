import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent, type ParticipantEvent } from '~/domain/test-programme/participant-events';
import { setAppReady } from '~/store/slices/app';
import {
  setAllParticipantEvents,
  setOpenMealPickerModal,
  setParticipantEvents,
} from '~/store/slices/journal';
import { createStore } from '~/store/store';

import { useParticipantEvents } from './use-participant-events';

const keys = Object.values(ParticipantEventKey);

const event = (index: number): ParticipantEvent => {
  const time = new Date(Date.UTC(2025, 0, 1, 0, index)).toISOString();
  return {
    id: `event-${index}`,
    event_type: keys[index % keys.length]!,
    level: 0,
    measured_at: time,
    measured_at_tz: 'UTC',
    test_configuration_id: null,
    created_at: time,
  };
};

it('goes through thousands of events only when one of them changes', () => {
  const store = createStore();
  store.dispatch(setAllParticipantEvents(Array.from({ length: 5000 }, (_, index) => event(index))));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  let renders = 0;
  const { result } = renderHook(
    () => {
      renders += 1;
      return useParticipantEvents();
    },
    { wrapper },
  );
  const before = result.current;
  expect(before.completedEventNames.size).toBe(keys.length);

  act(() => {
    store.dispatch(setOpenMealPickerModal(true));
    store.dispatch(setAppReady());
  });
  expect(renders).toBe(1);

  act(() => void store.dispatch(setParticipantEvents([{ ...event(5000), event_type: 'NEW_TO_THIS_APP' }])));
  expect(result.current.completedEvents[0]?.id).toBe('event-5000');
  expect(result.current.completedEventNames).toContain('NEW_TO_THIS_APP');
  expect(findEvent(result.current.completedEvents, keys[0]!)?.id).toBe(
    `event-${Math.floor(4999 / keys.length) * keys.length}`,
  );
});
