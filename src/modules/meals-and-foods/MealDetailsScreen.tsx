import { skipToken } from '@reduxjs/toolkit/query';
import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useCreateMealExplanation1Query } from '~/services/explanation/endpoints';
import { useGetMealQuery } from '~/services/journal/endpoints';
import { IngredientImage } from '~/shared/food/IngredientImage';
import { IngredientProcessingRisk } from '~/shared/food/IngredientProcessingRisk';
import { MealNutritionalInfo } from '~/shared/food/MealNutritionalInfo';
import { useMealScoring } from '~/shared/food/use-meal-scoring';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { Loaded } from '~/shared/lists/Loaded';
import { NotThere } from '~/shared/lists/NotThere';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { Score } from '~/shared/scores/Score';
import { ScoreCardSection } from '~/shared/scores/ScoreCardSection';
import { formatTakeawayCardText } from '~/shared/takeaway/format-takeaway-card-text';
import { TakeawayCard } from '~/shared/takeaway/TakeawayCard';
import '~/translations/en/food-details';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';
import { FreemiumMealsAndFoodsScreens, useAppNavigation, useAppRoute } from '~/utils/navigation';

import { PhotoScreen } from './PhotoScreen';

/** Shows a logged meal with its score, ingredients and nutrition. */
export function MealDetailsScreen() {
  const navigation = useAppNavigation();
  const { id, meal: entry, score, nutritionMacros } = useAppRoute<'MealsDetail'>().params.meal;
  const query = useGetMealQuery(id ?? skipToken);
  const { currentData: meal, isLoading } = query;
  const { data: takeaway } = useCreateMealExplanation1Query(id ? { mealId: id } : skipToken);
  const dish = meal?.dishes[0];
  const { mealScore, ingredients } = useMealScoring(dish?.servings);
  const photo = usePhotoSource(dish);
  useTrackFreemiumAppScreenView(FreemiumMealsAndFoodsScreens.MealsDetail);

  return (
    <PhotoScreen
      photo={photo}
      isPhotoAwaited={isLoading}
      name={entry?.name}
      nameLabel={t('freemium-title.meal-accessibilityLabel', { name: entry?.name ?? '' })}
    >
      <View>
        <ScoreCardSection
          mealScoreValue={score}
          ingredients={mealScore?.meal?.dishes?.[0]?.servings}
          mealUPFClassification={mealScore?.upfClassification}
          shouldShowUPFClassification={mealScore?.showUpfClassification}
        />
        {takeaway ? (
          <TakeawayCard text={formatTakeawayCardText(takeaway.explanation)} isLoading={false} />
        ) : null}
      </View>
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('meal-details-screen.ingredients-list-title')}
      </DSText>
      {id ? (
        <Loaded query={query} isPart notFound={<NotThere />}>
          {() => (
            <View style={styles.rows}>
              {ingredients.map((ingredient, index) => (
                <FreemiumListItem
                  key={ingredient.servingId}
                  isFirst={index === 0}
                  isLast={index === ingredients.length - 1}
                  left={<IngredientImage imageUrl={ingredient.imageUrl} />}
                  middle={
                    <View style={styles.texts}>
                      <DSText typography="p2Regular">{ingredient.name}</DSText>
                      <DSText typography="p3Light">{ingredient.portion}</DSText>
                      {ingredient.score === undefined ? null : (
                        <IngredientProcessingRisk upfClassification={ingredient.upfClassification} />
                      )}
                    </View>
                  }
                  right={
                    <View style={ingredient.score === undefined ? undefined : styles.badge}>
                      <Score score={ingredient.score} />
                    </View>
                  }
                  onPress={() => navigation.navigate('FreemiumFoodDetails', { foodId: ingredient.id })}
                />
              ))}
            </View>
          )}
        </Loaded>
      ) : null}
      <View style={styles.nutrition}>
        <MealNutritionalInfo score={score} macros={nutritionMacros} />
      </View>
    </PhotoScreen>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingTop: DSGrid[8] },
  nutrition: { paddingTop: DSGrid[8] },
  rows: { gap: DSGrid[2] },
  texts: { flex: 1 },
});
