import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import {
  DSBorderRadius,
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSScreenLoader,
  DSTopNavigation,
  FadeIn,
  useStickyNavScrollHandler,
} from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { useKeepAwake } from '~/platform/keep-awake/use-keep-awake';
import { useGetByRecipeIdQuery } from '~/services/recipe-controller/endpoints';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import {
  AnimatedHeaderImage,
  AnimatedHeaderImageContainer,
} from '~/shared/photo-sources/AnimatedHeaderImage';
import { AnimatedScore } from '~/shared/scores/AnimatedScore';
import { FoodsTabProvider } from '~/shared/search-stack/FoodsTabContext';
import { RecipesSelectors, setRecipe } from '~/store/slices/recipe';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { RecipeDetailsContent } from './RecipeDetailsContent';
import { RecipeDetailsFooter } from './RecipeDetailsFooter';
import { RecipeTopNavigation } from './RecipeTopNavigation';

/** Of the picture, below the middle of which the score stands. */
const HIDDEN_BY_CONTENT = 200;

/** A recipe of the catalogue, or one that somebody shared. */
export function RecipeDetailsScreen() {
  const navigation = useAppNavigation();
  const { recipeId, source, foodsTabContextValues } = useAppRoute<'RecipeDetails'>().params;
  const { recipe, isFetching } = useRecipe(recipeId);
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const { imageWidth, imageHeight } = useImageSize();
  useKeepAwake(useIsFocused());

  const trackView = useEffectEvent(() =>
    analyticsService.track({
      type: 'recipe-details-viewed',
      recipeName: recipe?.name ?? '',
      recipeOrigin: recipe?.origin,
      recipeTags: recipe?.tags,
      source,
      score: recipe && scoreNumberOf(recipe),
      ...foodsTabContextValues,
    }),
  );
  // Once with what is known of the recipe when it opens, and once with all of it.
  useEffect(() => trackView(), [isFetching]);

  const goBack = () => navigation.goBack();
  if (!recipe) {
    return (
      <DSScreen stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}>
        <DSScreenLoader />
      </DSScreen>
    );
  }
  const score = scoreNumberOf(recipe);
  return (
    <FoodsTabProvider value={foodsTabContextValues}>
      <View style={styles.screen}>
        <AnimatedHeaderImageContainer scrollY={scrollY} imageHeight={imageHeight}>
          <AnimatedHeaderImage
            imageUrl={photoUrls(recipe)}
            scrollY={scrollY}
            imageHeight={imageHeight}
            imageWidth={imageWidth}
          />
        </AnimatedHeaderImageContainer>
        <DSScreen
          backgroundColor="transparent"
          horizontalPadding={false}
          onScroll={scrollHandler}
          stickyHeader={<RecipeTopNavigation recipe={recipe} sourceOrigin={source} back={goBack} />}
          stickyFooter={<RecipeDetailsFooter recipe={recipe} sourceOrigin={source} />}
        >
          <View style={[styles.score, { height: imageHeight - HIDDEN_BY_CONTENT }]}>
            {score === undefined || isFetching ? null : (
              <FadeIn>
                <AnimatedScore
                  score={score}
                  imageHeight={imageHeight}
                  scrollY={scrollY}
                  hasItemsToScore={recipe.servings?.length !== 0}
                />
              </FadeIn>
            )}
          </View>
          <View style={styles.card}>
            <View style={DSScreenColumn}>
              <RecipeDetailsContent key={recipe.id} recipe={recipe} />
            </View>
          </View>
        </DSScreen>
      </View>
    </FoodsTabProvider>
  );
}

/** The recipe as it is now; until it has come, or without a network, as it was last seen. */
function useRecipe(id: string) {
  const dispatch = useAppDispatch();
  const { currentData, isFetching } = useGetByRecipeIdQuery(id ? { id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  useEffect(() => {
    if (currentData) dispatch(setRecipe(currentData));
  }, [dispatch, currentData]);
  const seen = useAppSelector((state) => RecipesSelectors.selectById(state, id)) as ServerRecipe | undefined;
  return { recipe: currentData ?? seen, isFetching };
}

function useImageSize() {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // In a wide window the picture would leave no room for the recipe.
  return { imageWidth: width, imageHeight: Math.min(width, DSScreenColumn.maxWidth) + top };
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[12],
    borderTopRightRadius: DSBorderRadius[12],
    flexGrow: 1,
    paddingBottom: DSGrid[48],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[24],
  },
  score: {
    ...DSScreenColumn,
    justifyContent: 'flex-end',
    paddingBottom: DSGrid[12],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  screen: { backgroundColor: DSColors.surfacePrimary, flex: 1 },
});
