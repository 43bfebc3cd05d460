import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { LONGEST_REQUEST_MS } from '~/services/base/fetch-base-query';
import { plainPatch } from '~/services/base/plain-request';
import { getPlanStartDate } from '~/utils/weeks';

import { planningApi, planningTagTypes } from './client';
import { refreshPlanLater } from './delayed-refresh';
import { PlanType, type Plan, type PlanCategory, type PlannedRecipe } from './types';

const ONE_HOUR_S = 3600;
const NOT_FOUND = 404;

const { plan: planTag, planScore, planByDate, customRecipes } = planningTagTypes;

interface NewPlan {
  pre_populate?: boolean;
  /** A Monday. Default: the Monday of the current week. */
  startDate?: string;
  copyLastPlan?: boolean;
  planType?: PlanType;
}

interface OfPlan {
  planId: string;
  startDate: string;
}

const readWeek = (plan: Plan): Plan => ({ ...plan, planned_recipes: plan.planned_recipes ?? [] });

/** Returns `null` if there is no plan yet. */
const readPlan = (plan: Plan | null) => plan && readWeek(plan);

/**
 * Returns the tags of the planned recipes. If the member changes one of their own recipes, the plan and its
 * shopping list have to reload.
 */
const tagsOfRecipes = (plan: Plan | null | undefined) =>
  (plan?.planned_recipes ?? []).map(({ recipe_id }) => ({ type: customRecipes, id: recipe_id }));

const tagsOfPlan = (plan: Plan | null | undefined) => [
  planTag,
  ...(plan ? [{ type: planTag, id: plan.id }] : []),
  ...tagsOfRecipes(plan),
];

/** Changes the cached plan of a week, unless another plan has replaced it. */
export const editWeek = (
  { planId, startDate }: OfPlan,
  edit: (recipes: PlannedRecipe[]) => PlannedRecipe[],
) =>
  planningEndpoints.util.updateQueryData('getPlanByStartDate', { startDate }, (plan) => {
    if (plan?.id === planId) plan.planned_recipes = edit(plan.planned_recipes);
  });

export const editLatestPlan = (edit: (recipe: PlannedRecipe) => PlannedRecipe) =>
  planningEndpoints.util.updateQueryData('getLatestPlan', undefined, (plan) => {
    if (plan) plan.planned_recipes = plan.planned_recipes.map(edit);
  });

/**
 * Adds a new plan to the cache. Otherwise, the screen would say that the week has no plan until it has
 * reloaded.
 */
const showNewWeek = (plan: Plan) =>
  planningEndpoints.util.upsertQueryEntries([
    { endpointName: 'getPlanByStartDate', arg: { startDate: plan.start_date }, value: plan },
  ]);

const forgetLatestPlan = () => planningEndpoints.util.updateQueryData('getLatestPlan', undefined, () => null);

/**
 * Returns a map from the ids of planned recipes to their categories. If an id has two categories, the last
 * one counts.
 */
const categoriesById = (recipes: Partial<Record<PlanCategory, string[]>>) =>
  new Map(
    Object.entries(recipes).flatMap(([category, ids]) =>
      ids.map((id) => [id, category as PlanCategory] as const),
    ),
  );

export const planningEndpoints = planningApi.injectEndpoints({
  endpoints: (build) => ({
    /** Returns `null` if the week has no plan. Reloads when a plan for it is created. */
    getPlanByStartDate: build.query<Plan | null, { startDate: string }>({
      extraOptions: { mayBeNull: true },
      query: ({ startDate }) => ({
        url: '/plans',
        params: { start_date: startDate },
        // "Not found" counts as a valid response, which is cached. After a failure, each screen would send
        // the request again.
        validateStatus: ({ ok, status }) => ok || status === NOT_FOUND,
      }),
      transformResponse: (plan: Plan, meta) => (meta?.response?.status === NOT_FOUND ? null : readWeek(plan)),
      providesTags: (plan, _error, { startDate }) => [
        { type: planByDate, id: startDate },
        ...tagsOfRecipes(plan),
      ],
    }),
    getLatestPlan: build.query<Plan | null, void>({
      extraOptions: { mayBeNull: true },
      query: () => '/plans/latest',
      transformResponse: readPlan,
      providesTags: tagsOfPlan,
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    /** Returns the latest plan that contains recipes. Fails with 404 if there is none. */
    getLatestNonEmptyPlan: build.query<Plan | null, void>({
      extraOptions: { mayBeNull: true },
      query: () => '/plans/latest-non-empty',
      transformResponse: readPlan,
      providesTags: tagsOfPlan,
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    generateNewPlan: build.mutation<Plan, NewPlan>({
      query: ({ pre_populate = false, startDate = getPlanStartDate(), copyLastPlan = false, planType }) => ({
        url: '/plans',
        method: 'POST',
        timeout: LONGEST_REQUEST_MS,
        params: {
          pre_populate,
          start_date: startDate,
          copy_last_plan: copyLastPlan,
          plan_type: planType ?? PlanType.ByMealCategory,
        },
      }),
      transformResponse: readWeek,
      invalidatesTags: (_plan, _error, { startDate }) => [planTag, { type: planByDate, id: startDate }],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const plan = await dataOrUndefined(queryFulfilled);
        if (plan) dispatch(showNewWeek(plan));
      },
    }),
    addRecipeToPlan: build.mutation<
      { id: string },
      OfPlan & { recipeId: string; category: PlanCategory | Lowercase<PlanCategory> }
    >({
      query: ({ planId, recipeId, category }) => ({
        url: `/plans/${encodeURIComponent(planId)}/recipes`,
        method: 'POST',
        params: { recipeId, recipeCategory: category.toUpperCase() },
      }),
      async onQueryStarted({ recipeId, category, ...plan }, { dispatch, queryFulfilled }) {
        const added: PlannedRecipe = { category, recipe_id: recipeId, isLoading: true };
        const isAdded = (one: PlannedRecipe) =>
          one.recipe_id === recipeId && one.category === category && !one.planned_recipe_id;
        dispatch(editWeek(plan, (recipes) => [...recipes, added]));
        refreshPlanLater(dispatch, plan);
        const planned_recipe_id = (await dataOrUndefined(queryFulfilled))?.id;
        dispatch(
          editWeek(plan, (recipes) => {
            const others = recipes.filter((one) => !isAdded(one));
            // The plan may have reloaded in the meantime, and contain the recipe already.
            const isKnown = others.some((one) => one.planned_recipe_id === planned_recipe_id);
            return !planned_recipe_id || isKnown ? others : [...others, { ...added, planned_recipe_id }];
          }),
        );
        // If the response was slow, the plan may have reloaded before the recipe was saved.
        refreshPlanLater(dispatch, plan);
      },
    }),
    removeRecipeFromPlan: build.mutation<unknown, OfPlan & { plannedRecipeId: string }>({
      query: ({ plannedRecipeId }) => ({
        url: `/plans/recipes/${encodeURIComponent(plannedRecipeId)}`,
        method: 'DELETE',
      }),
      async onQueryStarted({ plannedRecipeId, ...plan }, { dispatch, getState, queryFulfilled }) {
        const { startDate } = plan;
        const week = planningEndpoints.endpoints.getPlanByStartDate.select({ startDate })(getState());
        const before = week.data?.planned_recipes ?? [];
        const place = before.findIndex((one) => one.planned_recipe_id === plannedRecipeId);
        dispatch(
          editWeek(plan, (recipes) => recipes.filter((one) => one.planned_recipe_id !== plannedRecipeId)),
        );
        refreshPlanLater(dispatch, plan);
        const putBack = (recipes: PlannedRecipe[]) =>
          place < 0 || recipes.some((one) => one.planned_recipe_id === plannedRecipeId)
            ? recipes
            : recipes.toSpliced(place, 0, before[place]!);
        await queryFulfilled.catch(() => dispatch(editWeek(plan, putBack)));
        refreshPlanLater(dispatch, plan);
      },
    }),
    updateRecipePlannedQuantity: build.mutation<
      unknown,
      { planId: string; /** The id of the planned recipe. */ recipeId: string; newQuantity: number }
    >({
      query: ({ recipeId, newQuantity }) => ({
        url: `/plans/recipes/quantity/${encodeURIComponent(recipeId)}`,
        method: 'PATCH',
        params: { newQuantity },
      }),
      invalidatesTags: [planScore],
      async onQueryStarted({ planId }, { dispatch, queryFulfilled }) {
        // Reloads the plans after a failure, because another phone may have removed the recipe.
        const readAgain = planningApi.util.invalidateTags([
          planTag,
          { type: planTag, id: planId },
          planByDate,
        ]);
        await queryFulfilled.catch(() => dispatch(readAgain));
      },
    }),
    updateRecipesMealTypes: build.mutation<
      unknown,
      { /** Ids of planned recipes. */ recipes: Partial<Record<PlanCategory, string[]>> }
    >({
      query: ({ recipes }) => ({
        url: '/plans/recipes',
        method: 'PATCH',
        body: {
          breakfast_recipe_orders: recipes.BREAKFAST,
          lunch_recipe_orders: recipes.LUNCH,
          dinner_recipe_orders: recipes.DINNER,
          snack_recipe_orders: recipes.SNACKS,
        },
      }),
      invalidatesTags: [planTag, planScore, planByDate],
      async onQueryStarted({ recipes }, { dispatch, queryFulfilled }) {
        const categories = categoriesById(recipes);
        const moved = dispatch(
          editLatestPlan((recipe) => ({
            ...recipe,
            category: categories.get(recipe.planned_recipe_id ?? '') ?? recipe.category,
          })),
        );
        await queryFulfilled.catch(moved.undo);
      },
    }),
    getMealScore: build.query<{ score: number | null }, { planId: string }>({
      query: ({ planId }) => `/plans/${encodeURIComponent(planId)}/score`,
      providesTags: (_score, _error, { planId }) => [{ type: planScore, id: planId }],
    }),
    deletePlan: build.mutation<unknown, { planId: string }>({
      query: ({ planId }) => ({ url: `/plans/plan/${encodeURIComponent(planId)}`, method: 'DELETE' }),
      invalidatesTags: [planTag, planScore, planByDate],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        await queryFulfilled.catch(dispatch(forgetLatestPlan()).undo);
      },
    }),
    deleteAllPlans: build.mutation<unknown, void>({
      query: () => ({ url: '/plans/user', method: 'DELETE' }),
      invalidatesTags: [planTag, planScore, planByDate],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        await queryFulfilled.catch(dispatch(forgetLatestPlan()).undo);
      },
    }),

    // No screen uses this endpoint of the service.
    moveRecipeToNewPlan: build.mutation(plainPatch('/plans/recipes/{plannedRecipeId}')),
  }),
});

export const {
  useGetPlanByStartDateQuery,
  useLazyGetPlanByStartDateQuery,
  useGenerateNewPlanMutation,
  useGetLatestPlanQuery,
  useGetLatestNonEmptyPlanQuery,
  useAddRecipeToPlanMutation,
  useRemoveRecipeFromPlanMutation,
  useUpdateRecipePlannedQuantityMutation,
  useUpdateRecipesMealTypesMutation,
  useDeletePlanMutation,
  useDeleteAllPlansMutation,
  useGetMealScoreQuery,
  useLazyGetMealScoreQuery,
} = planningEndpoints;
