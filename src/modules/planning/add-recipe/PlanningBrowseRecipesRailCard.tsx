import { DSCardItem } from 'design-system';
import { useBusyPress } from 'design-system/base/use-busy-press';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { RTKQFetchError } from '~/services/base/fetch-error';
import type { Plan, PlanCategory } from '~/services/planning/types';
import type { CustomRecipe, ServerRecipe } from '~/services/recipe-controller/types';
import { isFavouriteCopyOf, scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { useMessage } from '~/shared/messages/use-message';
import { addedToPlan } from '~/shared/planning/added-to-plan';
import { findPlanned } from '~/shared/planning/find-planned';
import type { usePlanning } from '~/shared/planning/use-planning';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

interface Props {
  recipe: ServerRecipe;
  planCategory: PlanCategory;
  currentPlan?: Plan;
  customRecipes?: CustomRecipe[];
  addRecipeToPlan: ReturnType<typeof usePlanning>['addRecipeToPlan'];
  /** Saves the recipe as a favourite, and returns the member's copy. */
  onFavourite: () => Promise<CustomRecipe | undefined>;
  onRemoveFromPlan: () => Promise<void>;
  onPress: () => void;
}

/** A suggested recipe with a button that adds it to the plan or removes it. */
export function PlanningBrowseRecipesRailCard({
  recipe,
  planCategory,
  currentPlan,
  customRecipes,
  addRecipeToPlan,
  onFavourite,
  onRemoveFromPlan,
  onPress,
}: Props) {
  const { showToast, showGenericErrorMessage } = useMessage();
  const isPlanned = findPlanned(currentPlan, recipe.id, customRecipes) !== undefined;

  const add = async () => {
    if (!currentPlan) return;
    const recipe_id = (customRecipes?.find(isFavouriteCopyOf(recipe.id)) ?? (await onFavourite()))?.id;
    if (!recipe_id) return;
    const { error } = await addRecipeToPlan(recipe_id, planCategory);
    if (error) throw new RTKQFetchError(error);
    analyticsService.track({
      type: 'planning_recipe_added',
      plan_category: planCategory,
      source: 'planning',
      option: 'recipe-card',
      recipe_id,
      recipe_count: currentPlan.planned_recipes.length,
      weekOffset: getPlanOffsetByStartDate(currentPlan.start_date),
      planStartDate: currentPlan.start_date,
    });
    showToast(addedToPlan(currentPlan), { dismissAfter: 2000 });
  };

  const { press: change } = useBusyPress(async () => {
    try {
      await (isPlanned ? onRemoveFromPlan() : add());
    } catch (cause) {
      showGenericErrorMessage({ title: 'Planning Error', cause });
    }
  });

  return (
    <DSCardItem
      size="small"
      variant="containerLess"
      imageUrl={photoUrls(recipe)}
      title={recipe.name}
      subtitle={formatDuration(getRecipeTotalTime(recipe))}
      score={scoreNumberOf(recipe)}
      onPress={onPress}
      topRightButtonsProps={[
        {
          variant: 'quaternary',
          iconName: isPlanned ? 'CalendarWeeklyMealSelected' : 'CalendarWeeklyMeal',
          accessibilityLabel: `${t(isPlanned ? 'planning.recipe-cta.remove' : 'planning.recipe-cta.add')}: ${recipe.name}`,
          onPress: change,
        },
      ]}
    />
  );
}
