import { getLocalDateFromDate } from '~/utils/dates';

/**
 * Something that the member did in the programme. Tasks have no status: a task is done if there is an event
 * for it. Lists of events are sorted by `created_at`, newest first.
 */
export interface ParticipantEvent {
  id: string;
  /** A `ParticipantEventKey`, or one that this version of the app does not know. */
  event_type: string;
  level: number | null;
  measured_at: string;
  measured_at_tz: string;
  value?: string;
  /** Id of the retest that the event belongs to, or `null`. */
  test_configuration_id: string | null;
  created_at: string;
}

/** Returns the newest event with this key, by `created_at`. */
export const findEvent = (events: readonly ParticipantEvent[], key: string): ParticipantEvent | undefined =>
  events.find((event) => event.event_type === key);

type Days = Map<string, ParticipantEvent[]>;

const daysOfLists = new WeakMap<readonly ParticipantEvent[], Days>();

function sortIntoDays(events: readonly ParticipantEvent[]): Days {
  const days: Days = new Map();
  for (const event of events) {
    const day = getLocalDateFromDate(new Date(event.measured_at));
    const eventsOfDay = days.get(day);
    if (eventsOfDay) eventsOfDay.push(event);
    else days.set(day, [event]);
  }
  daysOfLists.set(events, days);
  return days;
}

/**
 * Returns the events of a local day. Members have thousands of events, so each list is only sorted into days
 * once.
 */
export const getEventsOfDay = (
  events: readonly ParticipantEvent[],
  date: Date,
): readonly ParticipantEvent[] =>
  (daysOfLists.get(events) ?? sortIntoDays(events)).get(getLocalDateFromDate(date)) ?? [];
