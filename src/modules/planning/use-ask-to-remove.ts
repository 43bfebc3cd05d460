import { DSColors } from 'design-system';

import { showActionSheet } from '~/platform/dialogs';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import { useMessage } from '~/shared/messages/use-message';
import { useRemovePlannedRecipe } from '~/shared/planning/use-remove-from-plan';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

/** Returns a function that removes a recipe from the plan after the member has confirmed it. */
export function useAskToRemove(
  plan: Plan | undefined,
  origin: { /** For analytics. */ component: string; source: string },
) {
  const { showToast } = useMessage();
  const removePlanned = useRemovePlannedRecipe(origin);

  const remove = async (plan: Plan, recipe: PlannedRecipe) => {
    const properties = { score: recipe.score, recipe_count: plan.planned_recipes.length };
    const isRemoved = await removePlanned(plan, recipe, properties);
    if (isRemoved) showToast(t('planning.plan.remove-recipe-action-sheet.confirmation'));
  };

  return (recipe: PlannedRecipe) => {
    if (!plan || !recipe.planned_recipe_id) return;
    showActionSheet({
      title: t('planning.plan.remove-recipe-action-sheet.title'),
      options: [
        t('planning.plan.remove-recipe-action-sheet.remove-cta'),
        t('planning.plan.remove-recipe-action-sheet.cancel-cta'),
      ],
      cancelButtonIndex: 1,
      tintColor: DSColors.secondaryBrandDefault,
      onPress: (index) => {
        if (index === 0) void remove(plan, recipe);
      },
    });
  };
}
