import { DSCardItem } from 'design-system';
import { use } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useLazyGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { useFavouriteRecipe } from '~/shared/favourites/use-favourite-recipe';
import { useHeart } from '~/shared/favourites/use-heart';
import { useMessage } from '~/shared/messages/use-message';
import { FoodsTabContext } from '~/shared/search-stack/FoodsTabContext';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

interface Props {
  imageUrl?: string;
  recipeId: string;
  primaryLabel?: string;
  secondaryLabel?: string;
  score?: number | null;
  isFullWidth?: boolean;
  onPress: () => void;
  /** For analytics. */
  source: string;
  testID?: string;
}

/** A card for a recipe from the catalogue, with a heart that adds it to the favourites. */
export function RecipeCardItem({
  imageUrl,
  recipeId,
  primaryLabel,
  secondaryLabel,
  score,
  isFullWidth,
  onPress,
  source,
  testID,
}: Props) {
  const { isFavourite, press } = useRecipeHeart(recipeId, source);
  return (
    <DSCardItem
      size="small"
      title={primaryLabel}
      subtitle={secondaryLabel}
      imageUrl={imageUrl}
      score={score}
      isFullWidth={isFullWidth}
      onPress={onPress}
      testID={testID}
      topRightButtonsProps={[
        {
          variant: 'quaternary',
          iconName: isFavourite ? 'HeartFilled' : 'Heart',
          accessibilityLabel: `${t(isFavourite ? 'favourites.remove-label' : 'favourites.add-label')}, ${primaryLabel}`,
          onPress: () => void press(),
        },
      ]}
    />
  );
}

function useRecipeHeart(recipeId: string, source: string) {
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  const { showGenericErrorMessage } = useMessage();
  const [getRecipe] = useLazyGetByRecipeIdQuery();
  const { isFavourite, favourite, unfavourite } = useFavouriteRecipe({
    entityId: recipeId,
    source: 'existing',
  });

  const track = (type: 'item_favourited' | 'item_unfavourited', recipeOrigin?: string) =>
    analyticsService.track({
      type,
      itemType: 'recipe',
      itemId: recipeId,
      source,
      component: 'recipe_card',
      recipeOrigin,
      railName,
      railRank,
      recipeRank,
      foodsTabSource,
    });

  const add = async () => {
    const { data: recipe, error } = await getRecipe({ id: recipeId }, true);
    if (!recipe) return showGenericErrorMessage({ title: 'Favorite Recipe Error', cause: error });
    await favourite({ recipe });
    track('item_favourited', recipe.origin);
  };
  const remove = async () => {
    await unfavourite();
    track('item_unfavourited');
  };

  return useHeart(isFavourite, (isChosen) => (isChosen ? add() : remove()));
}
