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

/** Days as local dates, moments as ISO texts: each endpoint says which. */
interface Span {
  startDate: string;
  endDate: string;
}

/** The member watches for the score of the meal in hand, which is asked for again when a request was lost. */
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
    /** By local dates. */
    dayScoreSeries: build.query<DayScore[], Span & { alwaysShowFatWarning?: boolean }>({
      query: ({ alwaysShowFatWarning, ...span }) => ({
        url: '/public/day-score-series/',
        method: 'POST',
        params: { ...spanParams(span), always_show_fat_warning: alwaysShowFatWarning },
      }),
      transformResponse: (entries: DayScore[], _meta, { startDate, endDate }) =>
        transformSimpleDayScoreResponse(entries, startDate, endDate),
      providesTags: ['day-score'],
      /** The store keeps them for when nothing answers. */
      async onQueryStarted(_span, { dispatch, queryFulfilled }) {
        const scores = await queryFulfilled.then(
          ({ data }) => data,
          () => [],
        );
        // A step of its own: right after the answer it would hold up the same frame.
        setTimeout(() => dispatch(setDayScore(scores)));
      },
    }),
    /** By moments with their offset from UTC. */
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
    /** By moments with their offset from UTC. */
    readinessScore: build.query<ReturnType<typeof transformReadinessScoreResponse>, Span, ReadinessRecord>({
      query: (span) => ({ url: '/public/readiness-score/', params: spanParams(span) }),
      transformResponse: transformReadinessScoreResponse,
      providesTags: ['day-score'],
    }),

    // Offered by the service, and called by no screen.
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
