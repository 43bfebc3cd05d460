import type { PlainDish } from '~/domain/meal/dish';
import type { PlainMeal } from '~/domain/meal/meal';

/** A dish without the fields that the app only needs until the meal is stored. */
type ServerDish = Omit<PlainDish, 'photo_logging_suggestion_id' | 'tags' | 'unmatched_servings'>;

/** A logged meal as the service keeps it. */
export interface ServerMeal extends Omit<PlainMeal, 'dishes'> {
  dishes: ServerDish[];
  start_at: string;
  /** When it was logged, which may be long after it was eaten. */
  created_at?: string;
  updated_at: string;
}

/** A logged meal in a list that has scores. */
export interface MealWithScore extends ServerMeal {
  score?: number | null;
}
