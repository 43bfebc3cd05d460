import {
  DSGrid,
  DSListItem,
  DSRotatingLoader,
  DSScreen,
  DSScreenColumn,
  DSText,
  FadeIn,
} from 'design-system';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Food } from '~/domain/meal/food';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import {
  useGetFoodCategoryItemsByIdQuery,
  useGetRecipesByMealTypeInfiniteQuery,
  type BrowseCategory,
} from '~/services/monolith/food-browse';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { useGetFoodBrowseGutBoostersSuppressorsQuery } from '~/services/user-test-results/endpoints';
import { LateNotice } from '~/shared/lists/LateNotice';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';
import { selectMetabolicResultsShippedAt } from '~/store/slices/auth-selectors';
import { setRecipe } from '~/store/slices/recipe';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

import { FoodBrowseHeader, type Diet } from './FoodBrowseHeader';

/**
 * Lists the foods of a category, or the recipes for a meal. The member can switch the category at the top.
 */
export function FoodBrowseScreen() {
  const { category: firstCategory, type } = useAppRoute<'FoodBrowse'>().params;
  const [category, setCategory] = useState(firstCategory);
  const [diet, setDiet] = useState<Diet>();
  const id = category.search_name;

  const selectCategory = (selected: BrowseCategory) => {
    if (selected.search_name === id) return;
    setCategory(selected);
    analyticsService.track({
      type: type === 'recipes' ? 'recipe_category_selected' : 'food_category_selected',
      name: selected.search_name,
    });
  };
  const selectDiet = (selected?: Diet) => {
    setDiet(selected);
    if (selected) analyticsService.track({ type: 'recipe_filter_selected', name: selected });
  };

  const Items = type === 'recipes' ? MealRecipes : id in gutLists ? GutFoods : CategoryFoods;
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <FoodBrowseHeader
          type={type}
          category={category}
          onCategorySelected={selectCategory}
          diet={diet}
          setDiet={selectDiet}
        />
      }
    >
      {/* Because of the `key`, each category starts at the top, without items of the previous one. */}
      <Items key={id} id={id} diet={diet} />
    </DSScreen>
  );
}

interface ItemsProps {
  /** Id of the category. */
  id: string;
  diet?: Diet;
}

const gutLists = { gut_boosters: 'gut_boosters', gut_suppressors: 'gut_suppressors' } as const;

function GutFoods({ id }: ItemsProps) {
  const query = useGetFoodBrowseGutBoostersSuppressorsQuery();
  return (
    <FoodList query={{ ...query, currentData: query.currentData?.[gutLists[id as keyof typeof gutLists]] }} />
  );
}

const CategoryFoods = ({ id }: ItemsProps) => (
  <FoodList query={useGetFoodCategoryItemsByIdQuery({ categoryId: id })} />
);

function FoodList({ query }: { query: Query<readonly Food[]> }) {
  const navigation = useSearchNavigation();
  return (
    <FoodBrowseList
      query={query}
      scoreOf={({ score }) => score}
      onPress={({ id }) => navigation.navigate('FoodDetails', { foodId: id })}
    />
  );
}

function MealRecipes({ id, diet }: ItemsProps) {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const withScores = useAppSelector(selectMetabolicResultsShippedAt) !== undefined;
  const query = useGetRecipesByMealTypeInfiniteQuery({ mealType: id, withScores });
  const { pages } = query.currentData ?? {};
  const recipes = useMemo(() => {
    if (!pages) return undefined;
    // If a recipe is added to the catalogue while pages load, the same recipe can be on two pages.
    const byId = new Map(pages.flatMap(({ results }) => results).map((recipe) => [recipe.id, recipe]));
    return [...byId.values()].filter(({ tags }) => !diet || tags?.includes(diet));
  }, [pages, diet]);

  const goOn = () => {
    if (!pages || query.isFetching || !query.hasNextPage) return;
    const offset = pages.length - 1;
    analyticsService.track({ type: 'paginate_items', itemType: 'recipe', offset, tabType: id });
    void query.fetchNextPage();
  };
  const open = (recipe: ServerRecipe) => {
    dispatch(setRecipe(recipe));
    navigation.navigate('RecipeDetails', { recipeId: recipe.id, source: 'browse' });
  };
  return (
    <FoodBrowseList
      key={diet}
      // Shows the loader as long as the loaded pages have no recipes for the diet and another page is
      // loading. The list then mounts again and requests the next page.
      query={{
        ...query,
        currentData: query.isFetching && recipes?.length === 0 ? undefined : recipes,
        refetch: query.isFetchNextPageError ? query.fetchNextPage : query.refetch,
      }}
      scoreOf={recipeScoreOf}
      onListEndReached={goOn}
      onPress={open}
    />
  );
}

interface ListProps<Item> {
  query: Query<readonly Item[]>;
  scoreOf: (item: Item) => number | null | undefined;
  onListEndReached?: () => void;
  onPress: (item: Item) => void;
}

function FoodBrowseList<Item extends Food | ServerRecipe>({
  query,
  scoreOf,
  onListEndReached,
  onPress,
}: ListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  const loader = (
    <FadeIn style={styles.loader}>
      <DSRotatingLoader />
    </FadeIn>
  );
  return (
    <Loaded query={query} placeholder={loader}>
      {(items) => (
        <VerticalFlashList
          testID="food-browse-list"
          data={items}
          areRowsReused
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <View style={DSScreenColumn}>
              <DSListItem
                title={item.name ?? ''}
                imageUrl={photoUrls(item)}
                score={scoreOf(item) ?? undefined}
                scoreConfidence={confidenceOf(item)}
                accessibilityRole="button"
                onPress={() => onPress(item)}
              />
            </View>
          )}
          onEndReached={onListEndReached}
          onEndReachedThreshold={0.7}
          contentContainerStyle={{ paddingBottom: bottom }}
          ListFooterComponent={
            query.isFetching ? (
              <>
                {loader}
                <LateNotice />
              </>
            ) : null
          }
          ListEmptyComponent={
            <FadeIn style={styles.loader}>
              <DSText typography="p2Light">{t('browse-foods.no-results-found')}</DSText>
            </FadeIn>
          }
        />
      )}
    </Loaded>
  );
}

const confidenceOf = (item: Food | ServerRecipe) => {
  const confidence = 'food_confidence' in item ? item.food_confidence : undefined;
  return confidence === 'high' || confidence === 'medium' || confidence === 'low' ? confidence : undefined;
};

const styles = StyleSheet.create({ loader: { alignItems: 'center', padding: DSGrid[32] } });
