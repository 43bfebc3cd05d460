import { DSActionCard, DSFoodImage, DSLinkButton } from 'design-system';
import { useBusyPress } from 'design-system/base/use-busy-press';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useAddRecipeToPlanMutation, useRemoveRecipeFromPlanMutation } from '~/services/planning/endpoints';
import type { Plan, PlanCategory, PlannedRecipe } from '~/services/planning/types';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import { useMessage } from '~/shared/messages/use-message';
import { planCategoryToMealType } from '~/shared/planning/plan-categories';
import { useGuessPlanCategory } from '~/shared/planning/use-guess-plan-category';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

import { ToggleButton } from './ToggleButton';

const source = 'planning_onboarding_suggested_recipies';

interface Props {
  recipe: CustomRecipe;
  /** Missing while it loads. Nothing can be added until then. */
  plan: Plan | undefined;
  onEditMealPress: (plannedRecipeId: string, category: PlanCategory) => void;
}

/**
 * A saved recipe with a button that adds it to the plan or removes it. Once it is planned, the member can
 * change its meal.
 */
export function RecipeItem({ recipe, plan, onEditMealPress }: Props) {
  const planned = plan?.planned_recipes.find((one) => one.recipe_id === recipe.id);
  const plannedId = planned?.planned_recipe_id;
  const guessed = useGuessPlanCategory(recipe);
  const category = planned ? (planned.category.toUpperCase() as PlanCategory) : guessed;
  const title = customRecipeDisplayName(recipe) ?? '';
  const { add, remove } = usePlanChanges(recipe.id, title);
  const { isBusy, press } = useBusyPress(async () => {
    if (!plan) return;
    if (planned) await remove(plan, planned);
    else await add(plan, category);
  });

  const picture = photoUrls({ photo: recipe.photo, photos: [], scraped_photo_url: recipe.scraped_photo_url });
  return (
    <DSActionCard
      title={title}
      score={recipeScoreOf(recipe) ?? undefined}
      scoreLabel={getScoreLabel(recipe)}
      leftSection={<DSFoodImage variant="square" imageSource={picture ? { uri: picture } : undefined} />}
      rightSection={
        <ToggleButton
          isActive={planned !== undefined}
          accessibilityLabel={`${t('planning.recipe-cta.add')}: ${title}`}
          isDisabled={!plan || isBusy || (planned !== undefined && !plannedId)}
          onPress={() => void press()}
        />
      }
      dropDown={{
        isOpen: planned !== undefined,
        content: (
          <DSLinkButton
            size="s"
            text={planCategoryToMealType[category]}
            iconName="EditLeft"
            iconPosition="right"
            accessibilityHint={t('planning.saved-recipe-selection.edit-meal-type-cta')}
            isDisabled={!plannedId}
            onPress={() => plannedId && onEditMealPress(plannedId, category)}
          />
        ),
      }}
    />
  );
}

function getScoreLabel({ cook_time_mins: minutes }: CustomRecipe): string | undefined {
  // Recipes that need no cooking show no time.
  if (!minutes) return undefined;
  const form = minutes <= 1 ? 'singular' : 'plural';
  return t(`planning.saved-recipe-selection.cook-time.${form}`, { time: String(minutes) });
}

function usePlanChanges(recipe_id: string, title: string) {
  const { showToast } = useMessage();
  const [addRecipe] = useAddRecipeToPlanMutation();
  const [removeRecipe] = useRemoveRecipeFromPlanMutation();

  const tellFailure = (what: 'add-error' | 'remove-error', cause: unknown) => {
    sentryService.captureException({ title: 'Planning Error', cause });
    const body = t(`planning.saved-recipe-selection.errors.${what}`, { title: title.slice(0, 10) });
    showToast(body);
  };

  const add = async ({ id: planId, start_date: startDate }: Plan, category: PlanCategory) => {
    const { error } = await addRecipe({ planId, startDate, recipeId: recipe_id, category });
    if (error) return tellFailure('add-error', error);
    analyticsService.track({
      type: 'planning_recipe_added',
      plan_category: category,
      recipe_count: 1,
      recipe_id,
      weekOffset: getPlanOffsetByStartDate(startDate) ?? 0,
      planStartDate: startDate,
      option: 'onboarding',
      source,
    });
  };

  const remove = async ({ id: planId, start_date: startDate }: Plan, planned: PlannedRecipe) => {
    const { planned_recipe_id: plannedRecipeId, category, score } = planned;
    if (!plannedRecipeId) return;
    const { error } = await removeRecipe({ planId, startDate, plannedRecipeId });
    if (error) return tellFailure('remove-error', error);
    analyticsService.track({
      type: 'planning_recipe_removed',
      component: 'recipe_details',
      source,
      plan_category: category,
      score,
      recipe_count: 1,
      recipe_id,
    });
  };
  return { add, remove };
}
