import { collection } from './collection.ts';

interface FavouriteFood {
  id: string;
  username: string;
  foodId: string;
}

export const favouriteFoods = collection<FavouriteFood>('favourite_food', ['username']);
