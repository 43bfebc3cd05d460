import type { MealReward } from '~/domain/meal/meal-reward';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { preloadImages } from '~/platform/images/preload-images';
import { plainGet, plainPost } from '~/services/base/plain-request';
import { setCurrentLevel, setLevelPurchased } from '~/store/slices/core-loop';

import { rewardsServiceApi, rewardsServiceTagTypes } from './client';
import { getImageSourcesFromReward } from './image-sources';
import {
  transformGetCharacterProgress,
  transformGetPlantDiversity,
  transformLevelPurchase,
  transformMealReward,
  transformRewardsStreaks,
  transformRewardsSummary,
  type ServerCharacterProgress,
  type ServerLevelPurchase,
  type ServerMealReward,
  type ServerPlantDiversity,
  type ServerRewardsStreaks,
  type ServerRewardsSummary,
} from './transforms';
import type {
  CharacterProgress,
  Currency,
  GenerateMealRewardsRequest,
  PlantDiversity,
  RewardsStreaks,
  RewardsSummary,
  WalletAccount,
} from './types';

const FIFTEEN_MINUTES_S = 900;

const { rewardsSummary, currency: currencyTag, plantDiversity } = rewardsServiceTagTypes;

interface ForMember {
  forUsername?: string;
}

interface InTimeZone extends ForMember {
  /** For example "Europe/London". */
  timeZone?: string;
}

interface Span extends InTimeZone {
  /** Local dates. */
  fromDate: string;
  toDate: string;
}

const balancesChanged = [rewardsSummary, currencyTag];

const todayInUtc = () => new Date().toISOString().split('T')[0];

const spanParams = ({ timeZone, fromDate, toDate, forUsername }: Span) => ({
  time_zone: timeZone,
  from_date: fromDate,
  to_date: toDate,
  for_username: forUsername,
});

/**
 * Returns the tags of cached responses that are outdated according to the new summary. Another phone may have
 * earned or spent something, or a new week may have begun.
 */
function outdatedBy(now: RewardsSummary, before: RewardsSummary | undefined) {
  if (!before) return [];
  return [
    ...(now.totalPlantsThisWeek === before.totalPlantsThisWeek ? [] : [plantDiversity]),
    ...(now.wallet.AVOCADO === before.wallet.AVOCADO ? [] : [{ type: currencyTag, id: 'AVOCADO' }]),
  ];
}

/** Runs `take`. If it fails, reports the error instead of throwing it. */
async function runAndReportErrors(message: string, feature: string, take: () => Promise<void>) {
  try {
    await take();
  } catch (cause) {
    sentryService.captureException({
      title: 'Core-Loop Error',
      message,
      cause,
      tags: { module: 'core-loop', feature },
    });
  }
}

export const rewardsEndpoints = rewardsServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getRewardsSummary: build.query<
      RewardsSummary,
      InTimeZone & { includeGreeting?: boolean },
      ServerRewardsSummary
    >({
      query: ({ timeZone, includeGreeting, forUsername }) => ({
        url: '/public/v1/rewards',
        params: { time_zone: timeZone, include_greeting: includeGreeting, for_username: forUsername },
      }),
      transformResponse: transformRewardsSummary,
      providesTags: () => [
        { type: currencyTag, id: 'BEAN' },
        { type: rewardsSummary, id: todayInUtc() },
      ],
      keepUnusedDataFor: FIFTEEN_MINUTES_S,
      onQueryStarted: (_, { dispatch, getCacheEntry, queryFulfilled }) =>
        runAndReportErrors('Error getting rewards summary', 'rewards', async () => {
          const before = getCacheEntry().data;
          const { data } = await queryFulfilled;
          dispatch(setCurrentLevel(data.levelDetails.currentLevel ?? 1));
          dispatch(rewardsServiceApi.util.invalidateTags(outdatedBy(data, before)));
        }),
    }),
    generateRewards: build.mutation<
      MealReward,
      ForMember & {
        generateMealRewardsRequest: GenerateMealRewardsRequest;
        withStreakRepair?: boolean;
        isEphemeralMeal?: boolean;
      },
      ServerMealReward
    >({
      query: ({ generateMealRewardsRequest, withStreakRepair, isEphemeralMeal, forUsername }) => ({
        url: '/public/v1/rewards/meal',
        method: 'POST',
        params: {
          with_streak_repair: withStreakRepair,
          is_ephemeral_meal: isEphemeralMeal,
          for_username: forUsername,
        },
        body: generateMealRewardsRequest,
      }),
      transformResponse: transformMealReward,
      invalidatesTags: balancesChanged,
      onQueryStarted: (_, { queryFulfilled }) =>
        runAndReportErrors('Error generating rewards', 'rewards', async () =>
          preloadImages(getImageSourcesFromReward((await queryFulfilled).data)),
        ),
    }),
    purchaseLevel: build.mutation<ServerLevelPurchase, InTimeZone & { productId: string }>({
      query: ({ timeZone, productId, forUsername }) => ({
        url: '/public/v1/rewards/purchase/level',
        method: 'POST',
        params: { time_zone: timeZone, product_id: productId, for_username: forUsername },
      }),
      invalidatesTags: balancesChanged,
      onQueryStarted: (_, { dispatch, queryFulfilled }) =>
        runAndReportErrors('Error purchasing level', 'level-up', async () => {
          const { data } = await queryFulfilled;
          dispatch(setLevelPurchased(transformLevelPurchase(data)));
        }),
    }),
    getRewardsStreaks: build.query<RewardsStreaks, Span, ServerRewardsStreaks>({
      query: (span) => ({ url: '/public/v1/rewards/streaks', params: spanParams(span) }),
      transformResponse: transformRewardsStreaks,
      providesTags: [rewardsSummary],
      keepUnusedDataFor: 0,
    }),
    getPlantDiversity: build.query<PlantDiversity, Span, ServerPlantDiversity>({
      query: (span) => ({ url: '/public/v1/rewards/plant-diversity', params: spanParams(span) }),
      transformResponse: transformGetPlantDiversity,
      providesTags: () => [{ type: plantDiversity, id: todayInUtc() }],
      keepUnusedDataFor: FIFTEEN_MINUTES_S,
    }),
    getCharacterProgress: build.query<CharacterProgress, ForMember | void, ServerCharacterProgress>({
      query: (argument) => ({
        url: '/public/v1/rewards/character',
        params: { for_username: argument?.forUsername },
      }),
      transformResponse: transformGetCharacterProgress,
      providesTags: [currencyTag],
    }),
    getAccountByCurrency: build.query<WalletAccount, ForMember & { currency: Currency }>({
      query: ({ currency, forUsername }) => ({
        url: '/public/v1/wallet/accounts/currency',
        params: { currency, for_username: forUsername },
      }),
      providesTags: (_answer, _error, { currency }) => [currencyTag, { type: currencyTag, id: currency }],
      keepUnusedDataFor: FIFTEEN_MINUTES_S,
    }),

    // No screen uses these endpoints of the service.
    getAllAccounts: build.query(plainGet('/public/v1/wallet/accounts')),
    saveCommitments: build.mutation(plainPost('/public/v1/commitments')),
  }),
});

export const {
  useGetRewardsSummaryQuery,
  useLazyGetRewardsSummaryQuery,
  useGenerateRewardsMutation,
  usePurchaseLevelMutation,
  useGetRewardsStreaksQuery,
  useGetPlantDiversityQuery,
  useGetCharacterProgressQuery,
  useGetAccountByCurrencyQuery,
} = rewardsEndpoints;
