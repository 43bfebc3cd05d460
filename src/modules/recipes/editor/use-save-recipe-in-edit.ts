import { DSColors, useIsMounted } from 'design-system';
import { useRef, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Recipe } from '~/domain/meal/recipe';
import { showActionSheet, showAlert } from '~/platform/dialogs';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { useTellUnsaved } from '~/shared/messages/use-tell-unsaved';
import { perDishCalorieThreshold } from '~/shared/quantity-sheet/calorie-limits';
import { hasRecipeBeenEdited, type RecipeDraft } from '~/shared/recipes/custom-recipe';
import { mergeEdit } from '~/shared/recipes/merge-edit';
import { useSaveOrUpdateCustomRecipeHandler, useUpdateRecipe } from '~/shared/recipes/use-save-recipe';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import { workSettled } from '~/store/slices/notifications';
import { forgetUnsavedRecipe, type RecipeEditState, type StoredRecipe } from '~/store/slices/recipe-edit';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';

import { showStoredRecipe } from './score-recipe';

const TOAST_MS = 2500;

interface Options {
  isNewRecipe: boolean;
  /** Where the recipe came from, for analytics. */
  source: string;
  origin?: string;
  /** The recipe as it was when the edit began, or when it was last saved. */
  original?: StoredRecipe;
  setOriginal: (saved: StoredRecipe) => void;
  /** Called when the draft is no longer needed. */
  endDraft: () => void;
  /** Updates the recipe with the name that the member sees. */
  commitName: () => void;
  showNumberOfServingsModal: () => void;
}

type Way = 'save' | 'update' | 'save-as-new';

/**
 * Returns the actions for the buttons of the editor. Only one runs at a time. Saving continues even if the
 * member leaves the editor.
 */
export function useSaveRecipeInEdit(options: Options) {
  const { isNewRecipe, source, origin, original, setOriginal } = options;
  const { endDraft, commitName, showNumberOfServingsModal } = options;
  const { dispatch, getState, navigation } = useRecipeInEdit();
  const { showToast, showGenericErrorMessage } = useMessage();
  const tellUnsaved = useTellUnsaved();
  const saveNew = useSaveOrUpdateCustomRecipeHandler({ type: 'save', source });
  const saveAsNew = useSaveOrUpdateCustomRecipeHandler({ type: 'save-as-new', source, isSameCopy: true });
  const update = useUpdateRecipe(source);
  const addToMeal = useNavigateToAddMealAndAddRecipe();
  const isMounted = useIsMounted();
  const isAtWork = useRef(false);
  const [onItsWay, setOnItsWay] = useState<Partial<Recipe>>();

  const [failedTry, setFailedTry] = useState<{ tried: RecipeDraft; before?: StoredRecipe }>();
  /**
   * Returns the version with which the recipe is compared to find the member's changes. After a failed
   * attempt, the server may have saved the recipe, and only the response was lost. So anything that the
   * member has changed back since then also counts as a change.
   */
  const findOriginal = (recipe: RecipeDraft): StoredRecipe | undefined => {
    const { tried, before } = failedTry ?? {};
    return tried && before ? mergeEdit({ before: recipe, after: tried, stored: before }) : original;
  };

  /** Each function saves the recipe, and returns a function that opens the next screen. */
  const ways: Record<Way, (state: RecipeEditState) => Promise<() => void>> = {
    async save({ recipe, score }) {
      const { id: recipeId } = await saveNew(recipe, score?.score);
      const source = 'meal_logging';
      return () => navigation.replace('UpdatedCustomRecipe', { recipeId, isNewlyImported: true, source });
    },
    async update({ recipe, score }) {
      const before = findOriginal(recipe);
      setFailedTry({ tried: recipe, before });
      const stored = await update(recipe, before, score);
      setFailedTry(undefined);
      // Uses the recipe from the editor, not the saved version. That may contain changes from another phone,
      // which would look as if the member had removed them.
      if (recipe.id) setOriginal({ ...recipe, id: recipe.id });
      return () => {
        // Without this, details that the server adds to the foods would look like changes in the next edit.
        if (stored) dispatch(showStoredRecipe(stored));
        navigation.goBack();
      };
    },
    async 'save-as-new'({ recipe, score }) {
      // With `is_edited`, the new recipe doesn't count as a copy of the one that the old recipe was saved
      // from.
      const { id: recipeId } = await saveAsNew({ ...recipe, is_edited: true }, score?.score);
      // Returns to the recipe's page below the editor, which now shows the new recipe.
      return () => navigation.popTo('UpdatedCustomRecipe', { recipeId }, { merge: true });
    },
  };

  /** Whether the member has changed the recipe while it was being saved. If so, the editor stays open. */
  const hasMore = ({ recipe: originalRecipe }: RecipeEditState) => {
    if (!isMounted()) return false;
    commitName();
    const { recipe: compareTo } = getState().recipeEdit;
    return compareTo.id === originalRecipe.id && hasRecipeBeenEdited({ originalRecipe, compareTo });
  };

  /**
   * True if the member has made changes while the recipe was being saved as a new one. The next save then
   * changes the new recipe, so that these changes don't end up in the original.
   */
  const [isForCopy, setIsForCopy] = useState(false);

  const write = async (way: Way, state: RecipeEditState) => {
    const subject = state.recipe.id ?? '';
    setOnItsWay(state.recipe);
    dispatch(workSettled(subject));
    try {
      const goOn = await ways[way](state);
      if (hasMore(state)) setIsForCopy(way === 'save-as-new');
      else {
        endDraft();
        goOn();
        if (state.recipe.id) dispatch(forgetUnsavedRecipe(state.recipe.id));
      }
      showToast(t(way === 'update' ? 'create-recipes.recipe-updated' : 'create-recipes.recipe-saved'), {
        dismissAfter: TOAST_MS,
      });
    } catch (cause) {
      showGenericErrorMessage({ title: 'Recipe Error', cause });
      const anotherTry = { subject, start: () => void write(way, state) };
      if (!navigation.isFocused()) tellUnsaved(t('create-recipes.not-saved'), { anotherTry });
    } finally {
      setOnItsWay(undefined);
    }
  };

  /** Returns a function that calls `run` if the recipe is complete and plausible. */
  const afterChecks = (run: (state: RecipeEditState) => unknown) => async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    try {
      commitName();
      const state = getState().recipeEdit;
      if (isComplete(state) && (await isPlausible(state, showNumberOfServingsModal))) await run(state);
    } finally {
      isAtWork.current = false;
    }
  };

  return {
    /** The recipe that is being saved. Missing if nothing is being saved. */
    onItsWay,
    findOriginal,
    save: afterChecks(async (state) => {
      const way = isNewRecipe ? 'save' : isForCopy ? 'save-as-new' : await askHowToSave();
      if (way) await write(way, state);
    }),
    addToMeal: afterChecks(({ recipe }) => {
      if (!recipe.id) return;
      endDraft();
      addToMeal({ recipe: { ...recipe, id: recipe.id }, source: 'meal_logging', isNewRecipe, origin });
    }),
  };
}

function isComplete({ recipe: { name, servings } }: RecipeEditState): boolean {
  const missing = !servings?.length ? 'empty-alert' : !name?.trim() ? 'empty-name-alert' : undefined;
  if (!missing) return true;
  showAlert({
    title: t(`create-recipes.${missing}.title`),
    message: t(`create-recipes.${missing}.message`),
    buttons: [{ text: t(`create-recipes.${missing}.confirm`) }],
  });
  return false;
}

/** If one serving has too many calories, asks whether the number of servings is right. */
function isPlausible(
  { recipe, score, scoredPortions }: RecipeEditState,
  changeServings: () => void,
): Promise<boolean> | true {
  const { number_of_servings: count = 1, id = '' } = recipe;
  const calories = score?.total_nutrition?.calories ?? score?.scored_nutrition?.calories ?? 0;
  if ((calories * (scoredPortions ?? count)) / count <= perDishCalorieThreshold) return true;
  return new Promise((resolve) => {
    const answer = (didContinueWithoutEditing: boolean) => () => {
      analyticsService.track({
        type: 'high_calorie_item_alert_shown',
        itemType: 'recipe',
        parentType: 'recipe',
        id,
        quantityText: `${count} servings`,
        didContinueWithoutEditing,
      });
      if (!didContinueWithoutEditing) changeServings();
      resolve(didContinueWithoutEditing);
    };
    showAlert({
      title: t('create-recipes.servings-quantity-high-calorie-check.title', { count }),
      isCancelable: false,
      buttons: [
        { text: t('create-recipes.servings-quantity-high-calorie-check.cta-confirm'), onPress: answer(true) },
        { text: t('create-recipes.servings-quantity-high-calorie-check.cta-cancel'), onPress: answer(false) },
      ],
    });
  });
}

const askHowToSave = () =>
  new Promise<'update' | 'save-as-new' | undefined>((resolve) => {
    const choices = ['update', 'save-as-new'] as const;
    showActionSheet({
      options: [
        t('create-recipes.save-recipe-sheet-update-existing'),
        t('create-recipes.save-recipe-sheet-create-new'),
        t('create-recipes.menu-option-cancel'),
      ],
      cancelButtonIndex: 2,
      destructiveButtonIndex: 2,
      tintColor: DSColors.textPrimary,
      onPress: (index) => resolve(choices[index]),
      onLeave: () => resolve(undefined),
    });
  });
