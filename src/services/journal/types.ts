import type { PlainMeal } from '~/domain/meal/meal';

/** A logged meal as the service keeps it. */
export interface ServerMeal extends PlainMeal {
  start_at: string;
  score?: number | null;
  /** When it was logged, which may be long after it was eaten. */
  created_at?: string;
  updated_at: string;
}
