import { eachDayOfInterval, endOfDay, isSameDay, startOfDay } from 'date-fns';

import type { Photo } from '~/domain/meal/food';
import type { DayPrediction } from '~/domain/meal/meal-score';
import type { MealSubmission, SentMeal } from '~/domain/meal/meal-submission';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { CHANGED_SINCE, isNotFound, TOO_LATE } from '~/services/base/fetch-error';
import { apiTagTypes, baseApi } from '~/services/monolith/client';
import { updateProgramChallenge } from '~/services/programs/update-user-program';
import { rewardsServiceApi } from '~/services/rewards/client';
import { scoringApi } from '~/services/scoring/client';
import { workSettled } from '~/store/slices/notifications';
import { letterFailed, letterSettled, letterWritten, selectLetter } from '~/store/slices/outbox';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

import { keyOfDayPrediction, toDayPredictionRequest, type DayPredictionArgument } from './day-prediction';
import type { ServerMeal } from './types';

const ONE_HOUR_S = 3600;

const mealAt = (id: string) => `/kiv_app/v3/meals/${encodeURIComponent(id)}/`;
const eventAt = (id: string) => `/kiv_app/v3/participant-events/${encodeURIComponent(id)}/`;

const spanOf = (from: Date, to = from) => ({
  from: startOfDay(from).toISOString(),
  to: endOfDay(to).toISOString(),
});

const tagOfDay = (date: Date) => ({ type: apiTagTypes.mealsForDate, id: getLocalDateFromDate(date) });
const tagOfMeal = (id: string) => ({ type: apiTagTypes.meal, id });
const tagOfMealsDay = ({ start_at }: { start_at?: string }) => tagOfDay(newDateWithArgs(start_at));

const scoresOfDiary = () => scoringApi.util.invalidateTags(['day-score', 'score-ffq']);

interface Api {
  dispatch: (action: never) => unknown;
  getState: () => unknown;
}

/** Adds a saved meal to the list of its day, or removes a deleted one. Reloading the list can take long. */
function showInDiary({ dispatch, getState }: Api, id: string, saved?: ServerMeal) {
  const { selectCachedArgsForQuery, updateQueryData } = journalApi.util;
  for (const date of selectCachedArgsForQuery(getState() as never, 'getMealsForDate')) {
    const isOfDay = saved && isSameDay(newDateWithArgs(saved.start_at), date);
    const update = (meals: ServerMeal[]) =>
      [...meals.filter((meal) => meal.id !== id), ...(isOfDay ? [saved] : [])].sort(
        (one, other) => Date.parse(one.start_at) - Date.parse(other.start_at),
      );
    dispatch(updateQueryData('getMealsForDate', date, update) as never);
  }
}

interface Sending extends Api {
  queryFulfilled: Promise<{ data: ServerMeal }>;
}

/**
 * Returns the saved meal, or `undefined` if saving failed. The meal stays in the outbox until it is saved or
 * the member discards it, because the app may be closed at any time.
 */
async function trackSavingOfMeal(sent: SentMeal, { dispatch, getState, queryFulfilled }: Sending) {
  const { id } = sent;
  const readLetter = () => selectLetter(id)(getState() as never);
  // A free member who returns from the rewards submits the same meal again, without `updated_at`. After a
  // restart, the app needs this version to see whether the change has been saved.
  const { data: stored } = journalApi.endpoints.getMeal.select(id)(getState() as never);
  const content: SentMeal = { updated_at: stored?.updated_at, ...sent };
  dispatch(letterWritten({ subject: id, content }) as never);
  const letter = readLetter();
  const meal = await dataOrUndefined(queryFulfilled);
  // Keeps the letter if it contains a newer change, which may still be on its way.
  if (readLetter() === letter) dispatch((meal ? letterSettled(id) : letterFailed(id)) as never);
  return meal;
}

const countLoggedMeal = (itemId: string) =>
  updateProgramChallenge({ itemId, actionType: 'LOG', actionEntity: 'MEAL' });

type NewEvent = Omit<ParticipantEvent, 'created_at' | 'level'> & { level: number | null };

export const journalApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getMeal: build.query<ServerMeal, string>({
      query: mealAt,
      // A new meal has an id already, but the backend doesn't know it until it is saved.
      extraOptions: { expectedStatus: 404 },
      providesTags: (_meal, _error, id) => [tagOfMeal(id)],
    }),
    /** Returns the meals of a local day. */
    getMealsForDate: build.query<ServerMeal[], Date>({
      query: (date) => ({ url: '/kiv_app/v3/meals/', params: spanOf(date) }),
      serializeQueryArgs: ({ queryArgs }) => `getMealsForDate(${spanOf(queryArgs).from})`,
      providesTags: (_meals, _error, date) => [tagOfDay(date)],
    }),
    getMealsForDateRange: build.query<ServerMeal[], { from: Date; to: Date }>({
      query: ({ from, to }) => ({ url: '/kiv_app/v3/meals/', params: spanOf(from, to) }),
      serializeQueryArgs({ queryArgs }) {
        const { from, to } = spanOf(queryArgs.from, queryArgs.to);
        return `getMealsForDateRange(${from},${to})`;
      },
      providesTags: (_meals, _error, { from, to }) =>
        eachDayOfInterval({ start: from, end: to }).map(tagOfDay),
    }),
    /** Returns recent meals without the set meals of the test programme. */
    getRecentMeals: build.query<
      { results: ServerMeal[]; /** Includes the set meals. */ pageLength: number },
      { limit?: number; offset?: number; mealType?: string },
      { results: ServerMeal[] }
    >({
      query: ({ limit, offset, mealType }) => ({
        url: '/kiv_app/v3/meals/recent-meals/',
        params: { limit, offset, meal_type: mealType },
      }),
      transformResponse: (page: { results: ServerMeal[] }) => ({
        results: page.results.filter((meal) => !mealContainsKivFood(meal)),
        pageLength: page.results.length,
      }),
      keepUnusedDataFor: ONE_HOUR_S,
      providesTags: [apiTagTypes.recentMeals],
    }),
    submitMeal: build.mutation<ServerMeal, MealSubmission>({
      query: (body) => ({ url: '/kiv_app/v3/meals/', method: 'POST', body }),
      invalidatesTags: (_meal, _error, meal) => [apiTagTypes.recentMeals, tagOfMealsDay(meal)],
      async onQueryStarted(sent, { dispatch, getState, queryFulfilled }) {
        const { id } = sent;
        const meal = await trackSavingOfMeal(sent, { dispatch, getState, queryFulfilled });
        if (!meal) return;
        showInDiary({ dispatch, getState }, id, meal);
        // The app needs the saved version if the member changes the meal again.
        void dispatch(journalApi.util.upsertQueryData('getMeal', id, meal));
        void dispatch(countLoggedMeal(id));
        dispatch(scoresOfDiary());
        // Reloads this data already now. The rewards for the meal are requested separately, and that request
        // may get no response.
        dispatch(rewardsServiceApi.util.invalidateTags(['plant-diversity', 'rewards-summary']));
      },
    }),
    /**
     * Fails with `CHANGED_SINCE` if the stored meal is newer than `updated_at`, the version that the member
     * has edited.
     */
    updateMeal: build.mutation<ServerMeal, SentMeal>({
      query: (body) => ({ url: mealAt(body.id), method: 'PUT', body }),
      extraOptions: { expectedStatus: CHANGED_SINCE },
      invalidatesTags: (_meal, error, meal) => [
        // Doesn't reload the meal after an error. Otherwise, the next attempt would mistake changes from
        // another phone for the member's own.
        ...(error ? [] : [tagOfMeal(meal.id)]),
        { type: apiTagTypes.mealScore, id: meal.id },
        // The meal may have been moved here from any other day.
        apiTagTypes.mealsForDate,
        apiTagTypes.recentMeals,
      ],
      async onQueryStarted(sent, { dispatch, getState, queryFulfilled }) {
        const { id } = sent;
        const meal = await trackSavingOfMeal(sent, { dispatch, getState, queryFulfilled });
        if (!meal) return;
        showInDiary({ dispatch, getState }, id, meal);
        dispatch(journalApi.util.updateQueryData('getMeal', id, () => meal));
        void dispatch(countLoggedMeal(id));
        dispatch(scoresOfDiary());
      },
    }),
    deleteMeal: build.mutation<unknown, Pick<ServerMeal, 'id' | 'start_at'>>({
      query: ({ id }) => ({ url: mealAt(id), method: 'DELETE' }),
      invalidatesTags: (_answer, _error, meal) => [
        tagOfMeal(meal.id),
        apiTagTypes.recentMeals,
        tagOfMealsDay(meal),
      ],
      async onQueryStarted({ id }, { dispatch, getState, queryFulfilled }) {
        dispatch(scoresOfDiary());
        const isGone = await queryFulfilled.then(
          () => true,
          ({ error }: { error?: unknown }) => isNotFound(error),
        );
        if (!isGone) return;
        // Discards unsaved changes to the deleted meal.
        dispatch(workSettled(id));
        showInDiary({ dispatch, getState }, id);
        dispatch(scoresOfDiary());
      },
    }),
    addPhotoToMeal: build.mutation<ServerMeal, { id: string; photo: Pick<Required<Photo>, 'id'> }>({
      query: (body) => ({ url: mealAt(body.id), method: 'PATCH', body }),
    }),
    getPredictionForDay: build.query<DayPrediction, DayPredictionArgument>({
      query: (argument) => ({
        url: '/kiv_app/v3/scoring/day/',
        method: 'POST',
        params: { always_show_fat_warning: argument.alwaysShowFatWarning ?? false },
        body: toDayPredictionRequest(argument),
      }),
      serializeQueryArgs: ({ queryArgs }) => `getPredictionForDay(${keyOfDayPrediction(queryArgs)})`,
    }),

    /** The response isn't kept in the cache. */
    getParticipantEvents: build.query<
      { count: number; results: ParticipantEvent[] },
      { limit?: number; offset?: number }
    >({
      query: ({ limit = 1000, offset = 0 }) => ({
        url: '/kiv_app/v3/participant-events/',
        params: { limit, offset },
      }),
      keepUnusedDataFor: 0,
    }),
    submitParticipantEvent: build.mutation<ParticipantEvent, NewEvent>({
      query: (body) => ({ url: '/kiv_app/v3/participant-events/', method: 'POST', body }),
    }),
    updateParticipantEvent: build.mutation<ParticipantEvent, ParticipantEvent>({
      query: (body) => ({ url: eventAt(body.id), method: 'PUT', body }),
    }),
    deleteParticipantEvent: build.mutation<unknown, string>({
      query: (id) => ({ url: eventAt(id), method: 'DELETE' }),
      extraOptions: { expectedStatus: TOO_LATE },
    }),
  }),
});

export const {
  useGetMealQuery,
  useLazyGetMealQuery,
  useGetMealsForDateQuery,
  useLazyGetMealsForDateQuery,
  useGetMealsForDateRangeQuery,
  useGetRecentMealsQuery,
  useLazyGetRecentMealsQuery,
  useAddPhotoToMealMutation,
} = journalApi;
