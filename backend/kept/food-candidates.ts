import { collection } from './collection.ts';

interface FoodCandidate {
  id: string;
  username: string;
  barcode: string;
  country_code: string;
  /** Addresses of photos. */
  photo_front_of_pack: string;
  photo_back_of_pack: string;
  photo_barcode: string;
  photo_ingredient_list: string;
  /** When somebody looked at it, and found out what it is. */
  actioned_at?: string;
  name?: string;
}

/** A food that a member found missing, for somebody to add. */
export const foodCandidates = collection<FoodCandidate>('food_candidate', ['username', 'barcode']);
