import { DSColors } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { showActionSheet } from '~/platform/dialogs';
import { useRemoveRecipeFromPlanMutation } from '~/services/planning/endpoints';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

/** Asks first, then takes a recipe out of the plan. */
export function useRemovePlannedRecipe(
  plan: Plan | undefined,
  origin: { /** For analytics. */ component: string; source: string },
) {
  const { showToast, showGenericErrorMessage } = useMessage();
  const [removeRecipe] = useRemoveRecipeFromPlanMutation();

  const remove = async (
    plan: Plan,
    { category, score, recipe_id }: PlannedRecipe,
    plannedRecipeId: string,
  ) => {
    const { error } = await removeRecipe({ planId: plan.id, startDate: plan.start_date, plannedRecipeId });
    if (error) {
      showGenericErrorMessage({ title: 'Planning Error', cause: error });
      return;
    }
    analyticsService.track({
      type: 'planning_recipe_removed',
      ...origin,
      plan_category: category,
      score,
      recipe_count: plan.planned_recipes.length,
      recipe_id,
    });
    const body = t('planning.plan.remove-recipe-action-sheet.confirmation');
    showToast(body);
  };

  return (recipe: PlannedRecipe) => {
    const { planned_recipe_id: id } = recipe;
    if (!plan || !id) return;
    showActionSheet({
      title: t('planning.plan.remove-recipe-action-sheet.title'),
      options: [
        t('planning.plan.remove-recipe-action-sheet.remove-cta'),
        t('planning.plan.remove-recipe-action-sheet.cancel-cta'),
      ],
      cancelButtonIndex: 1,
      tintColor: DSColors.secondaryBrandDefault,
      onPress: (index) => {
        if (index === 0) void remove(plan, recipe, id);
      },
    });
  };
}
