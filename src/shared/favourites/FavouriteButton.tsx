import heartIn from 'assets/animations/heartIn.json';
import heartOut from 'assets/animations/heartOut.json';
import { DSColors } from 'design-system';
import { IconVector } from 'design-system/base/IconVector';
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
  /**
   * If this returns a promise, the heart shows the new value and ignores presses until the promise settles.
   */
  setIsFavourite: (isFavourite: boolean) => Promise<unknown> | void;
  itemType: 'food' | 'meal' | 'recipe';
  /** Name of the item for screen readers. Needed if a screen has several hearts. */
  itemName?: string;
  iconSize?: number;
  // For analytics.
  source: string;
  sourceOrigin?: string;
  bucket?: string;
  recipeOrigin?: string;
  itemId?: string;
  recipeTags?: readonly string[];
}

/** A heart button that adds a food, meal or recipe to the favourites, or removes it. */
export function FavouriteButton({
  isFavourite,
  setIsFavourite,
  itemType,
  itemName,
  iconSize = 32,
  ...eventProperties
}: FavouriteButtonProps) {
  const { getState } = useStore<RootState>();
  const { flow } = use(SearchStackContext);
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  const [chosen, setChosen] = useState<boolean>();
  const isShownFavourite = chosen ?? isFavourite;

  // The heart is only animated once its value has changed.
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

  const label = t(isShownFavourite ? 'favourites.remove-label' : 'favourites.add-label');
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={itemName ? `${label}, ${itemName}` : label}
      hitSlop={touchSlopOf(iconSize)}
      onPress={press}
    >
      {hasChanged ? (
        <LottieAnimation
          source={isShownFavourite ? heartIn : heartOut}
          isPlaying
          style={{ height: iconSize, width: iconSize }}
        />
      ) : (
        <RestingHeart isFull={isShownFavourite} size={iconSize} />
      )}
    </Touchable>
  );
}

/**
 * Looks like the last frame of the animations. Loading an animation for each row would slow down long lists.
 */
const RestingHeart = ({ isFull, size }: { isFull: boolean; size: number }) => (
  <IconVector
    drawing="M12 20.4C8.64 18 2.88 14.16 2.88 9.36C2.88 5.52 5.76 3.6 8.16 3.6C10.08 3.6 11.28 4.56 12 6C12.72 4.56 13.92 3.6 15.84 3.6C18.24 3.6 21.12 5.52 21.12 9.36C21.12 14.16 15.36 18 12 20.4Z"
    width={size}
    height={size}
    color={isFull ? DSColors.transparent : DSColors.textPrimary}
    fill={isFull ? '#F2556B' : undefined}
    strokeWidth={1.44}
  />
);
