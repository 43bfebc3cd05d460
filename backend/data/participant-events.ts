import { collection } from './collection.ts';

/** Something that a member did in the test programme. */
export interface ParticipantEvent {
  id: string;
  username: string;
  event_type: string;
  level: number | null;
  measured_at: string;
  measured_at_tz: string;
  value?: string | null;
  /** The retest that it belongs to. */
  test_configuration_id: string | null;
  created_at: string;
}

export const participantEvents = collection<ParticipantEvent>('participant_event', [
  'username',
  ['username', 'event_type'],
  ['username', 'created_at'],
]);
