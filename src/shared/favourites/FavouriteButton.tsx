import heartIn from 'assets/animations/heartIn.json';
import heartOut from 'assets/animations/heartOut.json';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { touchSlopOf } from 'design-system/base/touch-slop';
import { Touchable } from 'design-system/base/Touchable';
import { use, useState } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { triggerLightHaptic } from '~/platform/haptics';
import { FoodsTabContext } from '~/shared/search-stack/FoodsTabContext';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import type { RootState } from '~/store/root-reducer';
import { selectEdiblesSearchFilters } from '~/store/slices/edibles-search';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

export interface FavouriteButtonProps {
  isFavourite: boolean;
  /** Until what it returns has settled, the heart shows the new value and takes no other press. */
  setIsFavourite: (isFavourite: boolean) => Promise<unknown> | void;
  itemType: 'food' | 'meal' | 'recipe';
  iconSize?: number;
  // For analytics.
  source: string;
  sourceOrigin?: string;
  bucket?: string;
  recipeOrigin?: string;
  itemId?: string;
  recipeTags?: readonly string[];
}

/** The heart of a food, a meal or a recipe. */
export function FavouriteButton({
  isFavourite,
  setIsFavourite,
  itemType,
  iconSize = 32,
  ...eventProperties
}: FavouriteButtonProps) {
  const { getState } = useStore<RootState>();
  const { flow } = use(SearchStackContext);
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  const [chosen, setChosen] = useState<boolean>();
  const isShownFavourite = chosen ?? isFavourite;

  // It moves only once it has changed.
  const [firstShown] = useState(isShownFavourite);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && isShownFavourite !== firstShown) setHasChanged(true);

  const press = () => {
    if (chosen !== undefined) return;
    const isNowFavourite = !isFavourite;
    setChosen(isNowFavourite);
    const forget = () => setChosen(undefined);
    Promise.resolve(setIsFavourite(isNowFavourite)).then(forget, forget);
    triggerLightHaptic();
    const { category, nutrition, mealTypes, diet, totalTime } = selectEdiblesSearchFilters(getState());
    analyticsService.track({
      type: isNowFavourite ? 'item_favourited' : 'item_unfavourited',
      component: 'recipe_details',
      itemType,
      ...eventProperties,
      flow,
      search_filter_category: category,
      search_filter_nutrition: nutrition,
      search_filter_meal_types: mealTypes,
      search_filter_diet: diet,
      search_filter_total_time: totalTime,
      railName,
      railRank,
      recipeRank,
      foodsTabSource,
    });
  };

  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t(isShownFavourite ? 'favourites.remove-label' : 'favourites.add-label')}
      hitSlop={touchSlopOf(iconSize)}
      onPress={press}
    >
      <LottieAnimation
        source={isShownFavourite ? heartIn : heartOut}
        isPlaying={hasChanged}
        startsAtEnd={!hasChanged}
        style={{ height: iconSize, width: iconSize }}
      />
    </Touchable>
  );
}
