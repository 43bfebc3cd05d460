import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { createServiceThunk, type ServiceThunkApi } from '~/services/base/create-service-thunk';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { deleteSurely, isNotFound } from '~/services/base/fetch-error';
import { sendOnce } from '~/services/base/send-once';
import { trackUserContentInteraction } from '~/services/user-content-tracker/track-interaction';
import type { AuthState } from '~/store/slices/auth';
import { selectUsername } from '~/store/slices/auth-selectors';
import {
  removeParticipantEvent,
  setAllParticipantEvents,
  setParticipantEvents,
  type JournalState,
} from '~/store/slices/journal';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import { journalApi } from './endpoints';

const { endpoints } = journalApi;

const PAGE_SIZE = 1000;

/**
 * Loads all events of the member's test programme, page by page. Only replaces the events in the store once
 * all pages are loaded.
 */
export const getParticipantEvents = createServiceThunk(
  'journal/getParticipantEvents',
  async (_: void, { dispatch, getState }: ServiceThunkApi<{ journal: JournalState }>) => {
    let known = getState().journal.participantEvents;
    let results: ParticipantEvent[] = [];
    for (;;) {
      const span = { limit: PAGE_SIZE, offset: results.length };
      const request = endpoints.getParticipantEvents.initiate(span, { forceRefetch: true });
      const page = await dispatchQuery(dispatch, request);
      results.push(...page.results);
      if (results.length < page.count && page.results.length > 0) continue;
      const { participantEvents } = getState().journal;
      if (participantEvents === known) {
        dispatch(setAllParticipantEvents(results));
        return { ...page, results };
      }
      // The events in the store have changed while the pages were loading. Loads them again, because they may
      // not contain that change.
      known = participantEvents;
      results = [];
    }
  },
);

interface NewParticipantEvent {
  /** A `ParticipantEventKey`. */
  event_type: string;
  level?: number | null;
  /** An ISO date-time. Default: now. */
  measured_at?: string;
  measured_at_tz?: string;
  value?: string;
  /** Required for a retest: the id of its configuration. */
  test_config_id?: string | null;
  isLesson?: boolean;
  /** Only for lessons: where the member completed it. */
  source?: string;
}

export const submitParticipantEvent = createServiceThunk(
  'journal/submitParticipantEvent',
  async (
    { isLesson = false, source, test_config_id = null, ...event }: NewParticipantEvent,
    { dispatch, getState }: ServiceThunkApi<{ auth: AuthState }>,
  ) => {
    const { event_type, value, level = 0 } = event;
    const { measured_at = new Date().toISOString(), measured_at_tz = getTimeZone() } = event;
    const username = selectUsername(getState());
    const day = getLocalDateFromDate(new Date(measured_at));
    const body = {
      level,
      event_type,
      measured_at,
      measured_at_tz,
      value,
      test_configuration_id: test_config_id,
    };
    const stored = await sendOnce([username, event_type, test_config_id, value, day], (id) =>
      dispatchMutation(dispatch, endpoints.submitParticipantEvent.initiate({ id, ...body })),
    );
    dispatch(setParticipantEvents([stored]));
    if (isLesson) {
      analyticsService.track({ type: 'lesson_completed', lesson: event_type, source });
      void trackUserContentInteraction(dispatch, { type: 'lesson_completed', lesson: event_type });
    } else {
      analyticsService.track({ type: 'task_completed', task: event_type });
    }
    return stored;
  },
);

export const updateParticipantEvent = createServiceThunk(
  'journal/updateParticipantEvent',
  async (event: ParticipantEvent, { dispatch }) => {
    const change = endpoints.updateParticipantEvent.initiate(event);
    const stored = await dispatchMutation(dispatch, change).catch((failure: unknown) => {
      if (!isNotFound(failure)) throw failure;
      // Another phone has deleted the event. Adds it again, because the member has just entered when they did
      // it.
      return dispatchMutation(dispatch, endpoints.submitParticipantEvent.initiate(event));
    });
    dispatch(setParticipantEvents([stored]));
    analyticsService.track({ type: 'task_updated', task: event.event_type });
    return stored;
  },
);

export const deleteParticipantEvent = createServiceThunk(
  'journal/deleteParticipantEvent',
  async (id: string, { dispatch }) => {
    await deleteSurely(() => dispatchMutation(dispatch, endpoints.deleteParticipantEvent.initiate(id)));
    dispatch(removeParticipantEvent(id));
  },
);
