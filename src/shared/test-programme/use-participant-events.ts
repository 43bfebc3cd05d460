import { createSelector } from '@reduxjs/toolkit';

import { ParticipantEventSelectors } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

const { selectAll } = ParticipantEventSelectors;

/** Shared by all components, so that thousands of events are only processed once. */
const selectCompletedEventNames = createSelector(
  [selectAll],
  (events) => new Set(events.map((event) => event.event_type)),
);

/** Returns everything that the member did in the programme, newest first, and a set of the event types. */
export function useParticipantEvents() {
  const completedEvents = useAppSelector(selectAll);
  const completedEventNames = useAppSelector(selectCompletedEventNames);
  return { completedEvents, completedEventNames };
}
