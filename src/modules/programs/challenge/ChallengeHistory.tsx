import {
  DSActionCard,
  DSBorderRadius,
  DSColors,
  DSFoodImage,
  DSGrid,
  DSImage,
  DSPressableScale,
  DSText,
} from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { ProgramChallengeTask } from '~/domain/programs/program-levels';
import type { ProgramChallengeEntity, ProgramChallengeType } from '~/domain/programs/program-types';
import { useGetMealQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { useGetFoodsBulkQuery } from '~/services/monolith/foods';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { useBatchGetRecipesByIdQuery } from '~/services/recipe-controller/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { viewSavedMeal } from '~/shared/meal-logging/view-saved-meal';
import { getMealName } from '~/shared/meal-logging/meal-titles';
import { useExistingMealScores } from '~/shared/meal-logging/use-existing-meal-scores';
import { useMealPhotoSource } from '~/shared/meal-logging/use-meal-photo-source';
import { getScoreLabel } from '~/shared/programs/challenge-progress';
import { selectLevelIndexById, selectProgramBaseAnalyticsData } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { programImages } from '../program-images';

interface SectionProps {
  levelId: string;
  challengeType?: ProgramChallengeType;
  /** When each item counted for the challenge, by item id. */
  userHistoryIdsToTimestamps: Record<string, string>;
}

/** Lists the foods, meals or recipes that have counted for a challenge so far. */
export function ChallengeHistory({ task, levelId }: { task: ProgramChallengeTask; levelId: string }) {
  const { userTaskActivities, entity, challengeType } = task;
  if (!userTaskActivities || !entity) return <EmptyHistory />;
  const userHistoryIdsToTimestamps = Object.fromEntries(
    userTaskActivities.map(({ item_id, timestamp }) => [item_id, timestamp]),
  );
  const section = { levelId, challengeType, userHistoryIdsToTimestamps };
  switch (entity) {
    case 'FOOD':
      return <FoodHistorySection {...section} />;
    case 'MEAL':
      return <MealHistorySection {...section} />;
    case 'RECIPE':
      return <RecipeHistorySection {...section} />;
  }
}

const EmptyHistory = () => (
  <View style={styles.empty}>
    <DSImage source={programImages.challengeEmpty} resizeMode="contain" style={styles.emptyPicture} />
    <DSText typography="p3Regular" textAlign="center">
      {t('programs.challenge.progress-screen.empty-history')}
    </DSText>
  </View>
);

function FoodHistorySection({ levelId, challengeType, userHistoryIdsToTimestamps }: SectionProps) {
  const navigation = useAppNavigation();
  const trackItem = useTrackHistoryItem(levelId);
  const foods = useGetFoodsBulkQuery({
    body: { food_ids: Object.keys(userHistoryIdsToTimestamps) },
    withScores: true,
  });
  return (
    <Loaded query={foods} isPart>
      {(data) => (
        <View style={styles.items}>
          {Object.entries(data).map(([id, food]) => {
            const uri = photoUrls(food);
            return (
              <HistoryCard
                key={id}
                title={food.name}
                picture={uri ? { uri } : undefined}
                score={food.score}
                scoreLabel={getScoreLabel(challengeType, userHistoryIdsToTimestamps[id])}
                onPress={() => {
                  trackItem('FOOD', food.id, food.name);
                  navigation.navigate('SearchStack', { screen: 'FoodDetails', params: { foodId: food.id } });
                }}
              />
            );
          })}
        </View>
      )}
    </Loaded>
  );
}

function RecipeHistorySection({ levelId, challengeType, userHistoryIdsToTimestamps }: SectionProps) {
  const navigation = useAppNavigation();
  const trackItem = useTrackHistoryItem(levelId);
  const answer = useBatchGetRecipesByIdQuery({ ids: Object.keys(userHistoryIdsToTimestamps) });
  const draw = (recipes: readonly [string, ServerRecipe][]) => (
    <View style={styles.items}>
      {recipes.map(([id, recipe]) => (
        <HistoryCard
          key={id}
          title={recipe.name}
          picture={recipe.photo?.url ? { uri: recipe.photo.url } : undefined}
          score={recipeScoreOf(recipe)}
          scoreLabel={getScoreLabel(challengeType, userHistoryIdsToTimestamps[id])}
          onPress={() => {
            trackItem('RECIPE', recipe.id, recipe.name);
            navigation.navigate('SearchStack', { screen: 'RecipeDetails', params: { recipeId: recipe.id } });
          }}
        />
      ))}
    </View>
  );
  return (
    <Loaded query={answer} isPart>
      {({ recipes }) => {
        const known = Object.entries(recipes);
        return known.length === 0 ? <EmptyHistory /> : draw(known);
      }}
    </Loaded>
  );
}

const MealHistorySection = ({ userHistoryIdsToTimestamps, ...section }: SectionProps) => (
  <View style={styles.items}>
    {Object.entries(userHistoryIdsToTimestamps).map(([mealId, timestamp]) => (
      <MealHistoryItem key={mealId} mealId={mealId} timestamp={timestamp} {...section} />
    ))}
  </View>
);

interface MealHistoryItemProps extends Omit<SectionProps, 'userHistoryIdsToTimestamps'> {
  mealId: string;
  timestamp: string;
}

function MealHistoryItem({ mealId, ...item }: MealHistoryItemProps) {
  return (
    // A deleted meal has still counted for the challenge, but isn't shown.
    <Loaded query={useGetMealQuery(mealId)} isPart notFound={<></>}>
      {(meal) => <MealHistoryCard meal={meal} {...item} />}
    </Loaded>
  );
}

function MealHistoryCard({
  meal,
  timestamp,
  challengeType,
  levelId,
}: Omit<MealHistoryItemProps, 'mealId'> & { meal: ServerMeal }) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const trackItem = useTrackHistoryItem(levelId);
  return (
    <HistoryCard
      title={getMealName(meal)}
      picture={useMealPhotoSource(meal)}
      score={useExistingMealScores(meal)?.score}
      scoreLabel={getScoreLabel(challengeType, timestamp)}
      onPress={() => {
        trackItem('MEAL', meal.id, meal.name);
        dispatch(viewSavedMeal(meal));
        navigation.push('SearchStack', {
          screen: 'AddMeal',
          params: { resetMealTimeOnDismiss: true },
          flow: 'meal-logging',
        });
      }}
    />
  );
}

function useTrackHistoryItem(levelId: string) {
  const task_level = 1 + (useSelector(selectLevelIndexById(levelId)) ?? 0);
  const base = useSelector(selectProgramBaseAnalyticsData);
  return (history_item_type: ProgramChallengeEntity, history_item_id: string, cta_title?: string | null) =>
    analyticsService.track({
      type: 'program_task_screen_tapped',
      ...base,
      task_level,
      tap_location: 'challenge_history_item',
      cta_title,
      history_item_type,
      history_item_id,
    });
}

interface HistoryCardProps {
  title?: string;
  picture?: ImageSourcePropType;
  score?: number | null;
  scoreLabel: string;
  onPress: () => void;
}

const HistoryCard = ({ picture, onPress, ...card }: HistoryCardProps) => (
  <DSPressableScale accessibilityLabel={card.title} onPress={onPress} style={styles.card}>
    <DSActionCard {...card} leftSection={<DSFoodImage variant="square" imageSource={picture} />} />
  </DSPressableScale>
);

const styles = StyleSheet.create({
  items: { gap: DSGrid[8] },
  card: {
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    overflow: 'hidden',
  },
  empty: { alignItems: 'center', gap: DSGrid[8], paddingVertical: DSGrid[16] },
  emptyPicture: { height: 88, width: 108 },
});
