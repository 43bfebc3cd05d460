import {
  DSBorderRadius,
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSRow,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Food } from '~/domain/meal/food';
import { Unit } from '~/domain/meal/unit';
import { isNotFound } from '~/services/base/fetch-error';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { FoodFavouriteButton } from '~/shared/favourites/FoodFavouriteButton';
import { getAlternativeFoodsForFood, getFoodDetails, getFoodScores } from '~/shared/food/food-thunks';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import { PictureScreen, useScreenPicture } from '~/shared/photo-sources/PictureScreen';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { Loaded } from '~/shared/lists/Loaded';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { NotThere } from '~/shared/lists/NotThere';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { setFood } from '~/store/slices/food';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { AddFoodButton } from './AddFoodButton';
import { getFactsFromScores } from './facts-from-scores';
import { FactsSection } from './FactsSection';
import { InfoSection } from './InfoSection';
import { RecipesWithFoodList } from './RecipesWithFoodList';
import { ScoreDisclaimer } from './ScoreDisclaimer';
import { Section } from './Section';
import { SwapsSection } from './SwapsSection';

/** Height by which the content overlaps the photo. */
const OVERLAP = 200;
/** Foods with a higher score show no swaps. */
const HIGHEST_SCORE_WITH_SWAPS = 75;

/** Shows a food's effect on the member, its nutrition, better alternatives, and recipes with it. */
export function FoodDetailsScreen() {
  const { foodId, sourceOrigin } = useAppRoute<'FoodDetails'>().params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const canShowScores = useAppSelector(selectShouldShowFoodScores);
  const foodQuery = useNewestAnswer(foodId, (id) => dispatch(getFoodDetails(id)));
  const food = foodQuery.data;
  const picture = useScreenPicture(usePhotoSource(food));
  const scoreQuery = useNewestAnswer(foodId, (id) => dispatch(getFoodScores(id)).unwrap());
  const score = scoreQuery.data;
  const { data: swaps } = useNewestAnswer(foodId, (id) => dispatch(getAlternativeFoodsForFood(id)).unwrap());

  useEffect(() => {
    if (food && score) dispatch(setFood({ ...food, score: score.score }));
  }, [dispatch, food, score]);
  useEffect(() => {
    if (score) analyticsService.track({ type: 'food_details_viewed', foodId, score: score.score });
  }, [foodId, score]);

  // The catalogue doesn't contain this food, or no longer does.
  if (isNotFound(foodQuery.error)) {
    return (
      <LoadedScreen query={foodQuery} notFound={<NotThere />}>
        {() => null}
      </LoadedScreen>
    );
  }

  const facts = getFactsFromScores(score);
  const hasSwaps =
    canShowScores &&
    !scoreQuery.isFetching &&
    swaps?.length &&
    !((score?.score ?? 0) > HIGHEST_SCORE_WITH_SWAPS);

  return (
    <PictureScreen
      picture={picture}
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          back={navigation.goBack}
          title={food?.name}
          scrollY={picture.scrollY}
          onlyShowTitleOnScroll
          rightItems={{
            defaultState: {
              items: [
                {
                  item: (
                    <View style={styles.heart}>
                      <FoodFavouriteButton
                        id={foodId}
                        iconSize={24}
                        source="food_details"
                        sourceOrigin={sourceOrigin}
                      />
                    </View>
                  ),
                },
              ],
            },
          }}
        />
      }
      stickyFooter={
        <View style={[DSScreenColumn, styles.foot]}>
          <AddFoodButton food={food} />
        </View>
      }
    >
      {picture.photoSource ? <View style={{ height: picture.imageHeight - OVERLAP }} /> : null}
      <View style={styles.card}>
        <View style={[DSScreenColumn, styles.content]}>
          <Loaded query={foodQuery}>{(known) => <InfoSection food={known} score={scoreQuery} />}</Loaded>
          {facts.length > 0 ? (
            <Section>
              <FactsSection foodFacts={facts} />
            </Section>
          ) : null}
          {typeof score?.score === 'number' ? (
            <Section>
              <DSRow style={styles.title}>
                <DSText typography="p1Regular" accessibilityRole="header">
                  {t('food-details.nutrition-info-section.title')}
                </DSText>
                <DSText typography="p3Light" color="textSecondary">
                  {t(`food-details.nutrition-info-section.metric${isDrink(food) ? '-drink' : ''}`)}
                </DSText>
              </DSRow>
              <NutritionalInfoRow macros={score.scored_nutrition ?? {}} />
            </Section>
          ) : null}
          {score?.info_tab ? (
            <Section>
              <ScoreDisclaimer type={score.info_tab} />
            </Section>
          ) : null}
          {hasSwaps ? (
            <Section>
              <SwapsSection foodId={foodId} swaps={swaps} />
            </Section>
          ) : null}
          {canShowScores ? <RecipesWithFoodList foodId={foodId} /> : null}
        </View>
      </View>
    </PictureScreen>
  );
}

/** Whether the food is measured in millilitres. Its nutrition is then given per 100 ml. */
const isDrink = (food: Food | undefined) => food?.serving_sizes?.[0]?.unit === Unit.millilitres;

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    flexGrow: 1,
  },
  content: { gap: DSGrid[24], paddingBottom: DSGrid[48], paddingHorizontal: DSGrid[16] },
  foot: { paddingHorizontal: DSDefaultScreenHorizontalPadding },
  heart: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    height: DSGrid[32],
    justifyContent: 'center',
    width: DSGrid[32],
  },
  title: { alignItems: 'center', justifyContent: 'space-between' },
});
