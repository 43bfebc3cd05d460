import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSTopNavigation } from 'design-system';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { share } from '~/platform/share';
import { FavouriteButton } from '~/shared/favourites/FavouriteButton';
import { useFavouriteRecipe } from '~/shared/favourites/use-favourite-recipe';
import { useMessage } from '~/shared/messages/use-message';
import { originForRecipe } from '~/shared/recipes/custom-recipe';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';
import { getUrlFromDeepLink } from '~/utils/deep-links';

import type { RecipeProps } from './RecipeScreen';

interface Props extends RecipeProps {
  back: () => void;
}

/** The way back, the heart, and the link for others. */
export function RecipeTopNavigation({ back, ...props }: Props) {
  const shareRecipe = useShareRecipe(props);
  const items = [
    <View key="favourite" style={styles.holder}>
      <RecipeFavouriteButton {...props} />
    </View>,
    <View key="share" style={styles.holder}>
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="Share"
        accessibilityLabel={t('recipe-details.share')}
        onPress={() => void shareRecipe()}
      />
    </View>,
  ];
  return (
    <DSTopNavigation
      colorVariant="transparent"
      back={back}
      rightItems={{ defaultState: { items: items.map((item) => ({ item })) } }}
    />
  );
}

/** Keeps a copy of the recipe among the member's own. */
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

/** A second press while the phone asks to whom does nothing. */
function useShareRecipe({ recipe: { id, name = '' }, isCustom }: RecipeProps) {
  const { addMessage } = useMessage();
  const isSharing = useRef(false);
  return async () => {
    if (isSharing.current) return;
    isSharing.current = true;
    try {
      const result = await share({
        title: name,
        message: t('recipe-details.recipe-sharing-shared-message'),
        link: getUrlFromDeepLink({
          path: isCustom ? 'open-custom-recipe' : 'open-recipe',
          id,
          recipe_name: name,
        }),
      });
      if (result === 'shared') {
        const type = 'item_shared';
        analyticsService.track({
          type,
          item_type: 'recipe',
          recipe_type: isCustom ? 'custom' : 'kiv',
          recipe_name: name,
        });
      }
    } catch (cause) {
      sentryService.captureException({ title: 'Recipe Error', cause });
      addMessage({ messageType: 'TOAST', message: { body: t('recipe-details.recipe-sharing-error') } });
    } finally {
      isSharing.current = false;
    }
  };
}

const styles = StyleSheet.create({
  holder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    height: DSGrid[32],
    justifyContent: 'center',
    width: DSGrid[32],
  },
});
