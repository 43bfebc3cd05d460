import { getLocalDateFromDate } from '~/utils/dates';

/**
 * Something that the member did in the programme. No task has a status: it is done when its event exists.
 * Lists of events stand newest first, by the time when the server created them.
 */
export interface ParticipantEvent {
  id: string;
  /** A `ParticipantEventKey`, or one that this version of the app does not know. */
  event_type: string;
  level: number | null;
  measured_at: string;
  measured_at_tz: string;
  value?: string;
  /** The retest that it belongs to. */
  test_configuration_id: string | null;
  created_at: string;
}

/** The event of that key that the server created last. */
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

/** What was done on that local day. Members have thousands of events: each list is sorted into its days once. */
export const getEventsOfDay = (
  events: readonly ParticipantEvent[],
  date: Date,
): readonly ParticipantEvent[] =>
  (daysOfLists.get(events) ?? sortIntoDays(events)).get(getLocalDateFromDate(date)) ?? [];
