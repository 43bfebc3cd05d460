import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** What the app's modal shows for the diary. */
export const journalModals = {
  ADD_MEAL_TO_FAVOURITES_HINT: lazyScreen(
    async () => (await import('./prompts/AddMealToFavouritesHintModal')).AddMealToFavouritesHintModal,
  ),
};
