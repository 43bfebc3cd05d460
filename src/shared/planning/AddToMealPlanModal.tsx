import { DSButton, DSGrid, DSSpacer, DSText } from 'design-system';
import { use, useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { RTKQFetchError } from '~/services/base/fetch-error';
import type { Plan, PlanCategory } from '~/services/planning/types';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { isFavouriteCopyOf, type FavouritableRecipe } from '~/shared/favourites/favourite-recipes';
import { readOwnRecipes } from '~/shared/favourites/read-own-recipes';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { MealTypePicker } from '~/shared/meal-time/MealTypePicker';
import { useMessage } from '~/shared/messages/use-message';
import { FoodsTabContext } from '~/shared/search-stack/FoodsTabContext';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { rawSearchFilter } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { navigationRef, useAppNavigation } from '~/utils/navigation';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

import { addedToPlan } from './added-to-plan';
import { mealTypeToPlanCategory, planCategoryToMealType } from './plan-categories';
import { planningEmptyImage } from './planning-images';
import { useGuessPlanCategory } from './use-guess-plan-category';
import type { usePlanning } from './use-planning';
import { useSearchFilterOfOrigin } from './use-search-filter-of-origin';

interface Props {
  isVisible: boolean;
  setIsOpen: (isOpen: boolean) => void;
  /** An empty object if no recipe is chosen. */
  recipe: FavouritableRecipe;
  /** The plan to which the recipe is added. Null if there is none yet. */
  targetMealPlan: Query<Plan | null>;
  addRecipeToPlan: ReturnType<typeof usePlanning>['addRecipeToPlan'];
  /** Saves the recipe as a favourite, and returns the member's copy. */
  onFavourite: () => Promise<CustomRecipe | undefined>;
  // For analytics.
  source: string;
  sourceOrigin?: string;
  component: string;
}

/** Asks for which meal a recipe is planned, and adds the member's own copy of it to the plan. */
export function AddToMealPlanModal(props: Props) {
  const { isVisible, setIsOpen, recipe, targetMealPlan } = props;
  const guess = useGuessPlanCategory(recipe);
  const { id } = recipe;
  const [chosen, setChosen] = useState<{ id?: string; category: PlanCategory }>();
  // Several recipe cards share this sheet, so a choice only counts for its own recipe. While the sheet
  // closes, `id` is missing.
  const category = chosen && (!id || chosen.id === id) ? chosen.category : guess;
  useTrackOpening(props, guess);
  return (
    <BottomModal isOpen={isVisible} setIsOpen={setIsOpen}>
      <Loaded isPart query={targetMealPlan}>
        {(plan) => (
          <MealChoice
            {...props}
            plan={plan}
            category={category}
            onChoose={(newCategory) => setChosen({ id, category: newCategory })}
          />
        )}
      </Loaded>
    </BottomModal>
  );
}

interface ChoiceProps extends Props {
  plan: Plan | null;
  category: PlanCategory;
  onChoose: (category: PlanCategory) => void;
}

function MealChoice({ category, onChoose, ...props }: ChoiceProps) {
  const { plan, recipe, source, component } = props;
  const confirm = useConfirm(props, category);

  const choose = (plan_category: PlanCategory) => {
    onChoose(plan_category);
    analyticsService.track({
      type: 'add_to_plan_modal_category_changed',
      source,
      component,
      recipe_id: recipe.id ?? '',
      onboarding_content: !plan,
      plan_category,
    });
  };

  return (
    <>
      {plan ? (
        <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
          {t('planning.recipes.add-custom-recipe-to-meal-plan-modal.choose-meal-type')}
        </DSText>
      ) : (
        <>
          <Image source={planningEmptyImage} accessible={false} resizeMode="contain" style={styles.picture} />
          <DSSpacer size={DSGrid[24]} orientation="column" />
          <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
            {t('planning.recipes.add-custom-recipe-to-meal-plan-modal.empty-plan.title')}
          </DSText>
          <DSSpacer size={DSGrid[16]} orientation="column" />
          <DSText typography="p2Light" textAlign="center">
            {t('planning.recipes.add-custom-recipe-to-meal-plan-modal.empty-plan.body')}
          </DSText>
        </>
      )}
      <DSSpacer size={DSGrid[24]} orientation="column" />
      <MealTypePicker
        selectedType={planCategoryToMealType[category]}
        onMealTypeSelected={(type) => choose(mealTypeToPlanCategory[type])}
      />
      <DSSpacer size={DSGrid[32]} orientation="column" />
      <DSButton
        variant="primary"
        size="xl"
        text={t(
          plan
            ? 'planning.recipes.add-custom-recipe-to-meal-plan-modal.cta'
            : 'planning.recipes.add-custom-recipe-to-meal-plan-modal.empty-plan.cta',
        )}
        onPress={confirm}
      />
    </>
  );
}

function useTrackOpening(
  { isVisible, recipe, targetMealPlan, source, sourceOrigin, component }: Props,
  default_plan_category: PlanCategory,
) {
  const { flow } = use(SearchStackContext);
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  const search_filter = useSearchFilterOfOrigin();
  const onboarding_content = targetMealPlan.currentData === null;
  const recipe_id = recipe.id ?? '';
  useEffect(() => {
    if (!isVisible) return;
    analyticsService.track({
      type: 'add_to_plan_tapped',
      source,
      sourceOrigin,
      flow,
      search_filter,
      component,
      onboarding_content,
      recipe_id,
      default_plan_category,
      railRank,
      railName,
      recipeRank,
      foodsTabSource,
    });
  }, [
    isVisible,
    source,
    sourceOrigin,
    flow,
    search_filter,
    component,
    onboarding_content,
    recipe_id,
    default_plan_category,
    railRank,
    railName,
    recipeRank,
    foodsTabSource,
  ]);
}

function useConfirm(props: Props & Pick<ChoiceProps, 'plan'>, plan_category: PlanCategory) {
  const { setIsOpen, recipe, plan } = props;
  const { source, sourceOrigin, component, onFavourite, addRecipeToPlan } = props;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast, showGenericErrorMessage } = useMessage();
  const { railName, railRank, recipeRank, foodsTabSource } = use(FoodsTabContext);
  const search_filter = useAppSelector(rawSearchFilter) ?? 'all';

  const add = async () => {
    if (!recipe.id) return;
    const copy = (await dispatch(readOwnRecipes())).find(isFavouriteCopyOf(recipe.id));
    const recipe_id = (copy ?? (await onFavourite()))?.id;
    if (!recipe_id) return;
    if (!plan) {
      const recipeToAdd = { id: recipe_id, planCategory: plan_category, option: 'recipe-details' };
      navigation.navigate('PlanLanding', { recipeToAdd, source: 'recipe_details' });
      return;
    }
    const { error } = await addRecipeToPlan(recipe_id, plan_category);
    if (error) throw new RTKQFetchError(error);
    const weekOffset = getPlanOffsetByStartDate(plan.start_date) ?? 0;
    analyticsService.track({
      type: 'planning_recipe_added',
      plan_category,
      source,
      sourceOrigin,
      search_filter,
      recipe_id,
      recipe_count: plan.planned_recipes.length,
      recipeTags: recipe.tags,
      railName,
      railRank,
      recipeRank,
      foodsTabSource,
      weekOffset,
      planStartDate: plan.start_date,
    });
    const goToPlan = () => {
      const what = { plan_category, component, source, recipe_id };
      analyticsService.track({ type: 'view_plan_toast_tapped', action: 'add', ...what });
      // The toast may outlast this screen, so its button uses `navigationRef`.
      navigationRef.navigate('Plan', { source, weekOffset }, { pop: true });
    };
    showToast(addedToPlan(plan), {
      dismissAfter: 3000,
      actions: [{ label: t('planning.recipe-cta-confirmation.go-to-plan-btn'), action: goToPlan }],
    });
  };

  return async () => {
    try {
      await add();
    } catch (cause) {
      showGenericErrorMessage({ title: 'Recipe Error', cause });
    }
    setIsOpen(false);
  };
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: 142, width: 211 },
});
