import { plainGet, plainPost } from '~/services/base/plain-request';
import { setDayScore, type DayScore } from '~/store/slices/user-profile';

import { scoringApi } from './client';
import {
  transformFoodInfoAndScoreResponse,
  transformPublicScoreMealResponse,
  transformReadinessScoreResponse,
  transformScoreDietFromFfqResponse,
  transformScoreMealsWithInfoResponse,
  transformSimpleDayScoreResponse,
} from './transforms';
import type {
  FoodInfoAndScore,
  FoodScore,
  FoodWithScoreRecord,
  MealScoreRecord,
  MealsWithInfoRecord,
  ReadinessRecord,
  ScoreMealsRequest,
} from './types';

/** Local dates or ISO date-times, depending on the endpoint. */
interface Span {
  startDate: string;
  endDate: string;
}

/**
 * Short, because the member waits for the score of the current meal. If a request is lost, the app can repeat
 * it after this time.
 */
const LONGEST_SCORING_MS = 15_000;

const spanParams = ({ startDate, endDate }: Span) => ({ start_date: startDate, end_date: endDate });

export const scoringEndpoints = scoringApi.injectEndpoints({
  endpoints: (build) => ({
    scoreMeals: build.mutation<
      ReturnType<typeof transformPublicScoreMealResponse>,
      { publicScoreMealRequestBody: ScoreMealsRequest; sorted?: boolean },
      { meals: MealScoreRecord[] }
    >({
      query: ({ publicScoreMealRequestBody, sorted }) => ({
        url: '/public/score-meals',
        method: 'POST',
        params: { sorted },
        body: publicScoreMealRequestBody,
        timeout: LONGEST_SCORING_MS,
      }),
      transformResponse: transformPublicScoreMealResponse,
    }),
    scoreFoods: build.mutation<{ scores: FoodScore[] }, { foodIds: string[] }>({
      query: ({ foodIds }) => ({
        url: '/public/score-foods',
        method: 'POST',
        body: foodIds,
        timeout: LONGEST_SCORING_MS,
      }),
    }),
    scoreFoodsWithInfo: build.mutation<FoodWithScoreRecord[], { ids: string[] }>({
      query: (params) => ({ url: '/public/score-foods-with-info', method: 'POST', params }),
    }),
    /** `startDate` and `endDate` are local dates. */
    dayScoreSeries: build.query<DayScore[], Span & { alwaysShowFatWarning?: boolean }>({
      query: ({ alwaysShowFatWarning, ...span }) => ({
        url: '/public/day-score-series/',
        method: 'POST',
        params: { ...spanParams(span), always_show_fat_warning: alwaysShowFatWarning },
      }),
      transformResponse: (entries: DayScore[], _meta, { startDate, endDate }) =>
        transformSimpleDayScoreResponse(entries, startDate, endDate),
      providesTags: ['day-score'],
      /** Also saves the scores in the store, which still has them when the app is offline. */
      async onQueryStarted(_span, { dispatch, queryFulfilled }) {
        const scores = await queryFulfilled.then(
          ({ data }) => data,
          () => [],
        );
        // Waits for the next task. Otherwise, the response and this update would both delay the same frame.
        setTimeout(() => dispatch(setDayScore(scores)));
      },
    }),
    /** `startDate` and `endDate` are date-times with their offset from UTC. */
    scoreMealsWithInfo: build.query<
      ReturnType<typeof transformScoreMealsWithInfoResponse>,
      Span,
      MealsWithInfoRecord
    >({
      query: (span) => ({ url: '/public/score-meals-with-info', params: spanParams(span) }),
      transformResponse: transformScoreMealsWithInfoResponse,
      providesTags: ['day-score'],
    }),
    scoreFoodWithInfo: build.query<FoodInfoAndScore, { foodId: string }, FoodWithScoreRecord>({
      query: ({ foodId }) => `/public/score-food-with-info/${encodeURIComponent(foodId)}`,
      transformResponse: transformFoodInfoAndScoreResponse,
    }),
    scoreDietRange: build.query<{ end_date: string; diet_score: number | null }[], { endDates: string[] }>({
      query: (params) => ({ url: '/public/score-diet-range/', params }),
      providesTags: ['score-ffq'],
    }),
    scoreDietFromFfq: build.query<
      ReturnType<typeof transformScoreDietFromFfqResponse>,
      { testingCycle?: number; studies?: string[] } | void,
      { diet_score?: number | null }
    >({
      query: (params) => ({ url: '/public/score-diet-ffq', params: { ...params } }),
      transformResponse: transformScoreDietFromFfqResponse,
    }),
    /** `startDate` and `endDate` are date-times with their offset from UTC. */
    readinessScore: build.query<ReturnType<typeof transformReadinessScoreResponse>, Span, ReadinessRecord>({
      query: (span) => ({ url: '/public/readiness-score/', params: spanParams(span) }),
      transformResponse: transformReadinessScoreResponse,
      providesTags: ['day-score'],
    }),

    // No screen uses these endpoints of the service.
    calculateRewards: build.mutation(plainPost('/public/v1/scoring-rewards')),
    scoreTransientDiet: build.mutation(plainPost('/public/score-transient-diet/')),
    scoreRecipes: build.mutation(plainPost('/public/score-recipes/')),
    scoreDay: build.mutation(plainPost('/public/score-day/')),
    scoreMealWithInfo: build.query(plainGet('/public/score-meal-with-info/{mealId}')),
    scoreDietOld: build.query(plainGet('/public/score-diet/{username}')),
    scoreDiet: build.query(plainGet('/public/score-diet/')),
    scoreDietRangeOld: build.query(plainGet('/public/score-diet-range/{username}')),
    generateInsights: build.query(plainGet('/public/insights/{username}')),
  }),
});

export const {
  useDayScoreSeriesQuery,
  useLazyDayScoreSeriesQuery,
  useLazyScoreDietFromFfqQuery,
  useReadinessScoreQuery,
  useScoreDietRangeQuery,
  useScoreFoodsMutation,
  useScoreFoodWithInfoQuery,
  useScoreMealsMutation,
  useScoreMealsWithInfoQuery,
} = scoringEndpoints;
