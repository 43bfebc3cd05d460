import { collection } from './collection.ts';

/** How a member felt on a day, as they told it in the app. */
export interface BiologyReflection {
  /** Made of member and day, so that a day has one. */
  id: string;
  username: string;
  /** The member’s local day, yyyy-MM-dd. */
  day: string;
  energy: string;
  hunger: string;
  adherence: string;
  easiness?: string;
  poop_number: string;
  poop_types: string[];
  /** In the member’s units. */
  weight?: number | null;
  waist_circumference?: number | null;
  hip_circumference?: number | null;
}

export const biologyReflections = collection<BiologyReflection>('biology_reflection', [['username', 'day']]);
