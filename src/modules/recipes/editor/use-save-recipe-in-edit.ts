import { DSColors } from 'design-system';
import { useRef } from 'react';
import { useStore } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { showActionSheet, showAlert } from '~/platform/dialogs';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { useMessage } from '~/shared/messages/use-message';
import { perDishCalorieThreshold } from '~/shared/quantity-sheet/calorie-limits';
import { useSaveOrUpdateCustomRecipeHandler, useUpdateRecipe } from '~/shared/recipes/use-save-recipe';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import type { RootState } from '~/store/root-reducer';
import type { RecipeEditState } from '~/store/slices/recipe-edit';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import { showStoredRecipe } from './score-recipe';

const TOAST_MS = 2500;

interface Options {
  isNewRecipe: boolean;
  /** Where the recipe came from, for analytics. */
  source: string;
  origin?: string;
  /** The recipe as it is stored, once that is known. */
  saved?: CustomRecipe;
  /** The name that the member sees belongs to the recipe. */
  takeInName: () => void;
  showNumberOfServingsModal: () => void;
}

/** What the buttons of the editor do. They settle once all is written, and only one of them works at a time. */
export function useSaveRecipeInEdit(options: Options) {
  const { isNewRecipe, source, origin, saved, takeInName, showNumberOfServingsModal } = options;
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const { getState } = useStore<RootState>();
  const { showToast, showGenericErrorMessage } = useMessage();
  const saveNew = useSaveOrUpdateCustomRecipeHandler({ type: 'save', source });
  const saveAsNew = useSaveOrUpdateCustomRecipeHandler({ type: 'save-as-new', source });
  const update = useUpdateRecipe(source);
  const addToMeal = useNavigateToAddMealAndAddRecipe();
  const isAtWork = useRef(false);

  const tell = (body: string) => showToast(body, { dismissAfter: TOAST_MS });

  const writeNew = async ({ recipe, score }: RecipeEditState) => {
    const { id } = await saveNew(recipe, score?.score);
    tell(t('create-recipes.recipe-saved'));
    navigation.replace('UpdatedCustomRecipe', {
      recipeId: id,
      isNewlyImported: true,
      source: 'meal_logging',
    });
  };
  const writeChanges = async ({ recipe, score }: RecipeEditState) => {
    const choice = await askHowToSave();
    if (!choice) return;
    if (choice === 'update') {
      const stored = await update(recipe, saved, score);
      // Else the next edit would take what the service adds to its foods for changes.
      if (stored) dispatch(showStoredRecipe(stored));
    } else {
      await saveAsNew(recipe, score?.score);
    }
    tell(t(choice === 'update' ? 'create-recipes.recipe-updated' : 'create-recipes.recipe-saved'));
    navigation.goBack();
  };

  /** Runs it once the recipe is fit for it. */
  const afterChecks = (run: (state: RecipeEditState) => unknown) => async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    takeInName();
    const state = getState().recipeEdit;
    try {
      if (isComplete(state) && (await isPlausible(state, showNumberOfServingsModal))) await run(state);
    } catch (cause) {
      showGenericErrorMessage({ title: 'Recipe Error', cause });
    } finally {
      isAtWork.current = false;
    }
  };

  return {
    /** Leaving now would lose the recipe if it can't be stored. */
    isSaving: () => isAtWork.current,
    save: afterChecks(isNewRecipe ? writeNew : writeChanges),
    addToMeal: afterChecks(({ recipe }) => {
      if (recipe.id)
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

/** Asks about a portion that nobody eats: the recipe may well serve more people. */
function isPlausible(
  { recipe, score }: RecipeEditState,
  changeServings: () => void,
): Promise<boolean> | true {
  const { number_of_servings: count = 1, id = '' } = recipe;
  const calories = score?.total_nutrition?.calories ?? score?.scored_nutrition?.calories ?? 0;
  if (calories <= perDishCalorieThreshold) return true;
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
  new Promise<'update' | 'create-new' | undefined>((resolve) => {
    const choices = ['update', 'create-new'] as const;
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
