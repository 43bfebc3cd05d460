import type { TextServing } from './dish';
import type { Photo } from './food';
import type { PlainServing } from './serving';

/** A recipe as its services send it: the member's own, or one of the catalogue. */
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
