import { collection } from './collection.ts';

interface FavouriteFood {
  id: string;
  username: string;
  foodId: string;
}

/** A food that a member has given a heart. */
export const favouriteFoods = collection<FavouriteFood>('favourite_food', ['username']);
