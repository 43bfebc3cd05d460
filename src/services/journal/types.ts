import type { PlainDish } from '~/domain/meal/dish';
import type { PlainMeal } from '~/domain/meal/meal';
import type { PlainServing } from '~/domain/meal/serving';

/** A dish without the fields that the app only needs until the meal is stored. */
type ServerDish = Omit<
  PlainDish,
  'photo_logging_suggestion_id' | 'servings' | 'tags' | 'unmatched_servings'
> & { servings: Omit<PlainServing, 'from_text_serving_id'>[] };

/** A logged meal as the service keeps it. */
export interface ServerMeal extends Omit<PlainMeal, 'dishes'> {
  dishes: ServerDish[];
  start_at: string;
  score?: number | null;
  /** When it was logged, which may be long after it was eaten. */
  created_at?: string;
  updated_at: string;
}
