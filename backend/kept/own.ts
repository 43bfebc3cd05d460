import type { Clock } from './clock.ts';
import type { Database } from './database.ts';
import type { Member } from './members.ts';

/** What it takes to find what is a member's own, and to know which day it is for them. */
export interface Own {
  database: Database;
  clock: Clock;
  /** Whose data is asked for: the member who is signed in, or the one whom staff act for. */
  member: Member;
  /** Staff act for the member, from somewhere else. */
  isActedFor: boolean;
}
