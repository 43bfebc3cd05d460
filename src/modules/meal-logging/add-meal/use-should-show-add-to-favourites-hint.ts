import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

const MOST_HINTS = 2;

export const useShouldShowAddToFavouritesHint = (): boolean =>
  useAppSelector(
    (state) =>
      selectShouldShowFoodScores(state) &&
      (state.journal.addMealToFavouritesHintShownCount ?? 0) < MOST_HINTS,
  );
