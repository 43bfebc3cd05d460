import { collection } from './collection.ts';

/** A card of the home tab that the member wants to see no more. */
export const hiddenComponents = collection<{ id: string; username: string; name: string }>(
  'hidden_component',
  ['username'],
);
