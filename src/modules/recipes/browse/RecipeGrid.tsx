import { DSGrid, VerticalFlatList } from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { NextPage } from '~/shared/lists/NextPage';
import { RecipeCardItem } from '~/shared/recipes/RecipeCardItem';
import { FoodsTabProvider, type FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';
import { setRecipe } from '~/store/slices/recipe';
import { useAppDispatch } from '~/store/store';
import { formatDuration } from '~/utils/format-dates';
import { useSearchNavigation } from '~/utils/navigation';

interface Props {
  recipes: readonly ServerRecipe[];
  /** State of the next page, and a function that loads it. */
  pages: ComponentProps<typeof NextPage>['pages'] & { fetchNextPage: () => void };
  /** List of the Foods tab that the recipes come from. */
  rail?: Omit<FoodsTabContextValue, 'recipeRank'>;
  /** For analytics. */
  source: string;
  onOpened: (recipe: ServerRecipe, index: number) => void;
}

/** Largest font scale for two columns. With larger text, the longest words wouldn't fit. */
const LARGEST_IN_COLUMNS = 1.5;

/** Shows recipes in two columns, or in one if the text is very large. A tap opens the recipe. */
export function RecipeGrid({ recipes, pages, rail, source, onOpened }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const { bottom } = useSafeAreaInsets();
  const numColumns = useFontScale() > LARGEST_IN_COLUMNS ? 1 : 2;
  const placeOf = (recipeRank: number) => rail && { ...rail, recipeRank };

  const open = (recipe: ServerRecipe, index: number) => {
    dispatch(setRecipe(recipe));
    navigation.navigate('RecipeDetails', {
      recipeId: recipe.id,
      source,
      foodsTabContextValues: placeOf(index),
    });
    onOpened(recipe, index);
  };
  return (
    <VerticalFlatList
      key={numColumns}
      data={recipes}
      numColumns={numColumns}
      keyExtractor={({ id }) => id}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onEndReached={pages.fetchNextPage}
      onEndReachedThreshold={0.5}
      contentContainerStyle={{ padding: DSGrid[16], paddingBottom: bottom + DSGrid[16] }}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={<NextPage pages={pages} />}
      renderItem={({ item: recipe, index }) => (
        <FoodsTabProvider value={placeOf(index)}>
          <RecipeCardItem
            recipeId={recipe.id}
            imageUrl={photoUrls(recipe)}
            primaryLabel={recipe.name}
            secondaryLabel={formatDuration(getRecipeTotalTime(recipe))}
            score={scoreNumberOf(recipe)}
            isFullWidth
            source={source}
            onPress={() => open(recipe, index)}
          />
        </FoodsTabProvider>
      )}
    />
  );
}
