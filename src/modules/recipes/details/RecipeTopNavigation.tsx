import type { ComponentProps } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useShareItem } from '~/shared/dialogs/use-share-item';
import { FavouriteButton } from '~/shared/favourites/FavouriteButton';
import { useFavouriteRecipe } from '~/shared/favourites/use-favourite-recipe';
import { PictureTopNavigation } from '~/shared/navigation/PictureTopNavigation';
import { originForRecipe } from '~/shared/recipes/custom-recipe';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';
import { getUrlFromDeepLink } from '~/utils/deep-links';

import type { RecipeProps } from './RecipeScreen';

interface Props extends RecipeProps, Pick<ComponentProps<typeof PictureTopNavigation>, 'back' | 'scrolled'> {}

/** The header, with buttons to go back, to save the recipe as a favourite, and to share it. */
export function RecipeTopNavigation({ back, scrolled, ...props }: Props) {
  const share = useShareRecipe(props);
  const heart = <RecipeFavouriteButton {...props} />;
  return (
    <PictureTopNavigation
      back={back}
      scrolled={scrolled}
      actions={{ heart, shareLabel: t('recipe-details.share'), share }}
    />
  );
}

/**
 * A heart that adds the recipe to the member's favourites. If it isn't their own recipe, this saves a copy.
 */
function RecipeFavouriteButton({ recipe, isCustom, source }: RecipeProps) {
  const keptFrom =
    recipe.origin === 'kiv_assistant' ? 'favourited_assistant_recipe' : 'favourited_kiv_recipe';
  const { isFavourite, favourite, unfavourite } = useFavouriteRecipe({
    entityId: recipe.id,
    source: isCustom ? 'existing' : keptFrom,
  });
  return (
    <FavouriteButton
      itemType="recipe"
      {...(isCustom && source ? { source } : { source: 'recipe_details', sourceOrigin: source })}
      iconSize={24}
      recipeOrigin={originForRecipe(recipe)}
      itemId={recipe.id}
      recipeTags={recipe.tags}
      isFavourite={isFavourite}
      setIsFavourite={async (isNowFavourite) => {
        await (isNowFavourite ? favourite({ recipe }) : unfavourite());
      }}
    />
  );
}

function useShareRecipe({ recipe: { id, name = '' }, isCustom }: RecipeProps) {
  const shareItem = useShareItem();
  return () =>
    shareItem({
      content: {
        title: name,
        message: t('recipe-details.recipe-sharing-shared-message'),
        link: getUrlFromDeepLink({
          path: isCustom ? 'open-custom-recipe' : 'open-recipe',
          id,
          recipe_name: name,
        }),
      },
      facts: { item_type: 'recipe', recipe_type: isCustom ? 'custom' : 'kiv', recipe_name: name },
      errorText: t('recipe-details.recipe-sharing-error'),
      onFailure: sentryService.reportAs({ title: 'Recipe Error' }),
    });
}
