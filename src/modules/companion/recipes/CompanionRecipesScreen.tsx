import { DSListItem, DSScreen, DSTopNavigation, VerticalFlatList } from 'design-system';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { COMPANION_HORIZONTAL_PADDING_TOKEN } from '~/shared/companion/layout';
import { useGetCompanionPayload } from '~/shared/companion/tab-data';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { withTabData } from '../with-tab-data';
import { useGetScoredPayloadRecipes } from './scored-recipes';

/** Shows all recipes of a rail from the home tab. */
export const CompanionRecipesScreen = withTabData(() => {
  const { title, recipeType, componentName } = useAppRoute<'CompanionRecipes'>().params;
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const recipes = useGetScoredPayloadRecipes(useGetCompanionPayload(componentName), recipeType, true);
  return (
    <DSScreen
      scrollDisabled
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} title={title} />}
    >
      <VerticalFlatList
        data={recipes}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: PADDING, paddingBottom: PADDING + bottom }}
        renderItem={({ item: { id, name, subtitle, imageUrl, score } }) => (
          <DSListItem
            title={name}
            subtitle={subtitle}
            imageUrl={imageUrl}
            score={score}
            onPress={() =>
              navigation.navigate('SearchStack', {
                screen: 'RecipeDetails',
                params: { recipeId: id, source: 'companion' },
              })
            }
          />
        )}
      />
    </DSScreen>
  );
});

const PADDING = COMPANION_HORIZONTAL_PADDING_TOKEN;
