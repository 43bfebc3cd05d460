import type { PlainMeal } from '~/domain/meal/meal';

/** A logged meal as the service keeps it. */
export interface ServerMeal extends PlainMeal {
  start_at: string;
  score?: number | null;
  updated_at: string;
}
