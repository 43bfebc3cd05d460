import { createSelector } from '@reduxjs/toolkit';

import { ParticipantEventSelectors } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

const { selectAll } = ParticipantEventSelectors;

/** Shared by all screens, so that thousands of events are gone through once. */
const selectCompletedEventNames = createSelector(
  [selectAll],
  (events) => new Set(events.map((event) => event.event_type)),
);

/** All that the member did in the programme, newest first, and the keys of it. */
export function useParticipantEvents() {
  const completedEvents = useAppSelector(selectAll);
  const completedEventNames = useAppSelector(selectCompletedEventNames);
  return { completedEvents, completedEventNames };
}
