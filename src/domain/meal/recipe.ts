import type { TextServing } from './dish';
import type { Photo } from './food';
import type { PlainServing } from './serving';

/**
 * A recipe as the services send it: the member's own, one from the catalogue, or one that another member has
 * shared.
 */
export interface Recipe {
  id: string;
  name?: string;
  /** How many servings the whole recipe makes. */
  number_of_servings?: number;
  servings?: PlainServing[];
  /** Lines of an imported recipe that match no known food. */
  text_servings?: TextServing[];
  photo?: Photo | null;
  photos?: Photo[];
  scraped_photo_url?: string;
  photo_logging_photo_id?: string;
  photo_logging_suggestion_id?: string;
  tags?: string[];
}

interface Times {
  total_time_mins?: unknown;
  prep_time_mins?: unknown;
  cook_time_mins?: unknown;
}

/** In minutes. */
export function getRecipeTotalTime({
  total_time_mins: total,
  prep_time_mins: preparation,
  cook_time_mins: cooking,
}: Times): number | undefined {
  if (typeof total === 'number') return total;
  return typeof preparation === 'number' && typeof cooking === 'number' ? preparation + cooking : undefined;
}
