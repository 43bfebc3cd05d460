import { DSCard, DSCardItem, DSGrid } from 'design-system';
import { useEffect } from 'react';
import { View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';
import { useGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import { isFavouriteCopyOf, scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { useFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { Loaded } from '~/shared/lists/Loaded';
import { treatNotFoundAsNull } from '~/shared/lists/treat-not-found-as-null';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/community';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

const brokenLink = { uri: `${settings.cmsHost}/assets/community/broken-link.png` };

/** A recipe that was shared in a post. */
export function CommunityPostRecipeContent({ recipeId }: { recipeId: string }) {
  const navigation = useAppNavigation();
  const withScores = useAppSelector(selectShouldShowFoodScores);
  const query = useGetByRecipeIdQuery({ id: recipeId, withScores });
  const { error, isFetching } = query;
  const recipe = treatNotFoundAsNull(query).currentData;
  const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });

  useEffect(() => {
    if (!error) return;
    const message = `Failed to get recipe by id: ${recipeId}`;
    sentryService.captureException({ title: 'Community Error', message, cause: error });
  }, [error, recipeId]);

  if (!recipe) {
    const notFound = (
      <View style={{ marginHorizontal: -DSGrid[8] }}>
        <DSCard
          title={t('community.post.content-not-available')}
          body={t('community.post.content-not-found')}
          imageSource={brokenLink}
        />
      </View>
    );
    return (
      <Loaded query={query} isPart notFound={notFound}>
        {() => null}
      </Loaded>
    );
  }

  const isFavourite = customRecipes.some(isFavouriteCopyOf(recipe.id));
  const toggleFavourite = () => {
    void (isFavourite ? unfavourite({ recipe }) : favourite({ recipe }));
    analyticsService.track({
      type: isFavourite ? 'item_unfavourited' : 'item_favourited',
      itemType: 'recipe',
      itemId: recipe.id,
      source: 'community_groups',
      component: 'recipe_card',
      recipeOrigin: recipe.origin,
    });
  };
  const open = () => {
    const params = { recipeId: recipe.id, source: 'community_groups' };
    navigation.navigate('SearchStack', { screen: 'RecipeDetails', params });
    analyticsService.track({
      type: 'community_group_post_recipe_tapped',
      itemType: 'recipe',
      itemId: recipe.id,
    });
  };

  return (
    <DSCardItem
      size="large"
      hasOutline
      title={recipe.name}
      subtitle={formatDuration(getRecipeTotalTime(recipe) || undefined)}
      imageUrl={photoUrls(recipe)}
      imagePlaceholderIconName="LunchCentre"
      score={withScores ? scoreNumberOf(recipe) : undefined}
      isLoading={isFetching}
      topRightButtonsProps={[
        {
          variant: 'quaternary',
          iconName: isFavourite ? 'HeartFilled' : 'Heart',
          accessibilityLabel: `${t(isFavourite ? 'favourites.remove-label' : 'favourites.add-label')}, ${recipe.name}`,
          onPress: toggleFavourite,
        },
      ]}
      onPress={open}
    />
  );
}
