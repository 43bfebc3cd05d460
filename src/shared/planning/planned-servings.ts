import { editLatestPlan, editWeek, planningEndpoints } from '~/services/planning/endpoints';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import type { AppDispatch } from '~/store/store';

const QUIET_TIME_MS = 500;

interface Change {
  /** The number of servings that the service has stored. */
  saved: number;
  wanted: number;
  timer?: ReturnType<typeof setTimeout>;
  isSending: boolean;
}

interface Target {
  plan: Pick<Plan, 'id' | 'start_date'>;
  plannedRecipeId: string;
}

/**
 * Unsaved changes, by planned recipe. They are kept outside the screen, so that the last one is sent even if
 * the screen has closed.
 */
const changes = new Map<string, Change>();

export const areServingsChanging = () => changes.size > 0;

/** Shows the new number of servings at once. Saves it when the member hasn't pressed for a moment. */
export function changePlannedServings(
  dispatch: AppDispatch,
  target: Target,
  { from, to }: { from: number; to: number },
  onFailure: (cause: unknown) => void,
) {
  const { plannedRecipeId } = target;
  const change = changes.get(plannedRecipeId) ?? { saved: from, wanted: from, isSending: false };
  changes.set(plannedRecipeId, change);
  // The plan may have been reloaded since the last press and show the stored number, so only the difference
  // counts.
  change.wanted = Math.max(1, change.wanted + to - from);
  show(dispatch, target, change.wanted);
  clearTimeout(change.timer);
  change.timer = setTimeout(() => {
    change.timer = undefined;
    void save(dispatch, target, change, onFailure);
  }, QUIET_TIME_MS);
}

async function save(
  dispatch: AppDispatch,
  target: Target,
  change: Change,
  onFailure: (cause: unknown) => void,
) {
  if (change.isSending) return;
  change.isSending = true;
  const { updateRecipePlannedQuantity } = planningEndpoints.endpoints;
  while (!change.timer && change.wanted !== change.saved) {
    const sent = change.wanted;
    const { error } = await dispatch(
      updateRecipePlannedQuantity.initiate(
        { planId: target.plan.id, recipeId: target.plannedRecipeId, newQuantity: sent },
        { track: false },
      ),
    );
    if (!error) change.saved = sent;
    else if (change.wanted === sent) {
      change.wanted = change.saved;
      onFailure(error);
    }
  }
  change.isSending = false;
  if (change.timer) return;
  changes.delete(target.plannedRecipeId);
  // If the plan was reloaded in the meantime, it may show the old number.
  show(dispatch, target, change.saved);
}

function show(dispatch: AppDispatch, { plan, plannedRecipeId }: Target, quantity: number) {
  const edit = (recipe: PlannedRecipe) =>
    recipe.planned_recipe_id === plannedRecipeId ? { ...recipe, quantity_planned: quantity } : recipe;
  dispatch(editWeek({ planId: plan.id, startDate: plan.start_date }, (recipes) => recipes.map(edit)));
  dispatch(editLatestPlan(edit));
}
