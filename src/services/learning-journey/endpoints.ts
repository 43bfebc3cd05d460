import { withDefaultParams } from '~/services/base/default-params';
import { rewardsServiceApi, rewardsServiceTagTypes } from '~/services/rewards/client';
import { language } from '~/translations/i18n';
import { BuildName } from '~/utils/build-info';
import { getTimeZone } from '~/utils/time-zone';

import { learningjourneyServiceApi, LearningJourneyServiceApiTagTypes } from './client';
import { transformContentResponse, type ServerContents } from './transforms';
import type { UserContent } from './types';

const FIFTEEN_MINUTES_S = 900;
/**
 * Short, because the member is waiting. If no response arrives, the reloaded content shows whether it was
 * bought.
 */
const LONGEST_PURCHASE_MS = 15_000;

const { content } = LearningJourneyServiceApiTagTypes;

interface ForMember {
  forUsername?: string;
}

interface ContentRequest extends ForMember {
  locale?: string;
  /** If missing, returns the top level. */
  parentId?: string;
  states?: string[];
}

interface PurchaseRequest extends ForMember {
  /** The id of the content. */
  contentLinkId: string;
  userTimeZone?: string;
}

/** Whether a purchase failed because the wallet doesn't contain enough. */
export const isInsufficientFundsError = (error: unknown): boolean =>
  typeof error === 'object' && error !== null && 'status' in error && error.status === 402;

export const learningJourneyEndpoints = learningjourneyServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getUserContent: build.query<UserContent[], ContentRequest, ServerContents>({
      query: withDefaultParams(
        ({ forUsername, locale, parentId, states }: ContentRequest) => ({
          url: '/public/me/contents',
          params: { for_username: forUsername, locale, parent_id: parentId, states },
        }),
        () => ({
          locale: language === 'en-GB' ? 'EN_GB' : 'EN',
          states: BuildName === 'production' ? ['LIVE'] : ['LIVE', 'TEST'],
        }),
      ),
      transformResponse: transformContentResponse,
      providesTags: (contents = []) => contents.map(({ id }) => ({ type: content, id })),
      keepUnusedDataFor: FIFTEEN_MINUTES_S,
    }),
    markContentAsCompleted: build.mutation<
      unknown,
      ForMember & { contentStatusDto: { content_id: string; version_id: string } }
    >({
      query: ({ contentStatusDto, forUsername }) => ({
        url: '/public/me/contents/complete',
        method: 'POST',
        params: { for_username: forUsername },
        body: contentStatusDto,
      }),
      // Reloads all content, because the progress of the collections that contain it has changed, too.
      invalidatesTags: [content],
    }),
    purchaseContent: build.mutation<unknown, PurchaseRequest>({
      query: withDefaultParams(
        ({ forUsername, contentLinkId, userTimeZone }: PurchaseRequest) => ({
          url: '/public/me/contents/purchase',
          method: 'POST',
          params: { for_username: forUsername, contentLinkId, userTimeZone },
          timeout: LONGEST_PURCHASE_MS,
        }),
        () => ({ userTimeZone: getTimeZone() }),
      ),
      invalidatesTags: (_answer, _error, { contentLinkId }) => [{ type: content, id: contentLinkId }],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const error = await queryFulfilled.then(
          () => undefined,
          (failure: { error: unknown }) => failure.error,
        );
        // If the wallet didn't contain enough, nothing was spent. After any other failure, the balance may
        // have changed.
        if (isInsufficientFundsError(error)) return;
        dispatch(rewardsServiceApi.util.invalidateTags([rewardsServiceTagTypes.currency]));
      },
    }),
  }),
});

export const { useGetUserContentQuery, useMarkContentAsCompletedMutation, usePurchaseContentMutation } =
  learningJourneyEndpoints;
