import { DSBorderRadius, DSCard, DSColors, DSColumn, DSGrid, DSHeader } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { planCategories, type Plan, type PlanCategory } from '~/services/planning/types';
import { typeformURL } from '~/shared/browser/form-urls';
import { planningFeedbackImage } from '~/shared/planning/planning-images';
import type { usePlanning } from '~/shared/planning/use-planning';
import { ImproveAverageScoreChart } from '~/shared/scores/ImproveAverageScoreChart';
import { clearRecipeInEdit } from '~/store/slices/recipe-edit';
import { useProfile } from '~/store/slices/auth-selectors';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useAskToRemove } from '../use-ask-to-remove';
import { PlanningPlanSection } from './PlanningPlanSection';
import { PlanError } from './PlanStatus';

const FEEDBACK_FORM = 'meal-plan-feedback';

interface Props {
  planning: ReturnType<typeof usePlanning>;
  plan: Plan;
  score: { value?: number; isLoading: boolean };
  weekOffset: number;
  onAddRecipe: (category: PlanCategory) => void;
  onHeaderLayout: (height: number) => void;
}

/** Shows a planned week: its score, a link to the shopping list, and the recipes by meal. */
export function PlanContent({ planning, plan, score, weekOffset, onAddRecipe, onHeaderLayout }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const profile = useProfile();
  const askToRemove = useAskToRemove(plan, { component: 'recipe_card', source: 'planning' });

  const openRecipe = (recipeId: string) => {
    dispatch(clearRecipeInEdit());
    navigation.push('SearchStack', {
      screen: 'UpdatedCustomRecipe',
      params: {
        recipeId,
        shouldLoadRecipeOnMount: true,
        source: 'planning',
        weekOffset,
      },
    });
  };

  return (
    <DSColumn style={styles.content}>
      <DSColumn
        style={styles.header}
        onLayout={({ nativeEvent }) => onHeaderLayout(nativeEvent.layout.height)}
      >
        {planning.currentPlanError && !planning.currentPlanIsFetching ? (
          <PlanError onRetry={planning.refetchCurrentPlan} />
        ) : (
          <View style={[styles.card, styles.chart]}>
            <ImproveAverageScoreChart
              score={score.value}
              isScoreLoading={score.isLoading || planning.currentPlanIsFetching}
              scoreTitle={t('planning.plan.plan-score')}
            />
          </View>
        )}
        <View style={styles.card}>
          <DSHeader
            header={t('planning.plan.shopping-list.cta')}
            headerStyle="bold"
            iconName="ListTick"
            accessibilityHint={t('planning.plan.shopping-list.accessibility-hint')}
            rightItemProps={{
              type: 'roundButton',
              iconName: 'ArrowRightSmallCentreAligned',
              buttonVariant: 'quinary',
            }}
            onPress={() => navigation.push('ShoppingList', { weekOffset })}
          />
        </View>
      </DSColumn>
      {planCategories.map((category) => (
        <View key={category} style={styles.card}>
          <PlanningPlanSection
            category={category}
            recipes={plan.planned_recipes.filter((one) => one.category.toUpperCase() === category)}
            isEditable={weekOffset >= 0}
            onSelectRecipe={({ recipe_id }) => openRecipe(recipe_id)}
            onAddRecipe={() => onAddRecipe(category)}
            onRemoveRecipe={askToRemove}
            onUpdateRecipeQuantity={({ planned_recipe_id: recipeId }, newQuantity) => {
              if (recipeId) planning.updateRecipePlannedQuantity({ recipeId, newQuantity });
            }}
          />
        </View>
      ))}
      <View style={styles.feedback}>
        <DSCard
          imageSource={planningFeedbackImage}
          title={t('planning.plan.feedback.title')}
          body={t('planning.plan.feedback.body')}
          rightIcon={{ name: 'ArrowRightSmallCentreAligned' }}
          onPress={() =>
            navigation.push('FeedbackForm', { typeformUrl: typeformURL(FEEDBACK_FORM, profile) })
          }
        />
      </View>
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    padding: DSGrid[16],
  },
  chart: { alignItems: 'center', paddingBottom: DSGrid[24] },
  content: { gap: DSGrid[16], paddingTop: DSGrid[8] },
  feedback: { paddingTop: DSGrid[24] },
  header: { gap: DSGrid[16] },
});
