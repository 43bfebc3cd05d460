import { collection } from './collection.ts';

/** What a member eats; the id is the username. */
export const dietPreferences = collection<{
  id: string;
  username: string;
  diet: string;
  intolerances: string[];
}>('diet_preference');
