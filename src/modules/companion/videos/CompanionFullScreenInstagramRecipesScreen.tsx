import { useGetCompanionPayload } from '~/shared/companion/tab-data';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { withTabData } from '../with-tab-data';
import { useGetInstagramRecipeVideoDetails } from './companion-videos';
import { CompanionFullScreenVideoCarousel } from './CompanionFullScreenVideoCarousel';

/** Plays the recipe videos, each with a link to its recipe. */
export const CompanionFullScreenInstagramRecipesScreen = withTabData(() => {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'CompanionFullScreenInstagramRecipes'>();
  return (
    <CompanionFullScreenVideoCarousel
      {...params}
      componentName="RECIPE_VIDEOS"
      videos={useGetInstagramRecipeVideoDetails(useGetCompanionPayload('RECIPE_VIDEOS'))}
      describeFoot={({ id, title, score }) => ({
        text: title,
        score,
        onPress: () =>
          navigation.navigate('SearchStack', {
            screen: 'RecipeDetails',
            params: { recipeId: id, source: 'companion' },
          }),
      })}
    />
  );
});
