import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** Contents that the diary can show in the app's modal. */
export const journalModals = {
  ADD_MEAL_TO_FAVOURITES_HINT: lazyScreen(
    async () => (await import('./prompts/AddMealToFavouritesHintModal')).AddMealToFavouritesHintModal,
  ),
};
