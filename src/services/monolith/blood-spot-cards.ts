import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { dataOrUndefined } from '~/services/base/data-or-undefined';

import { apiTagTypes, baseApi } from './client';

const LIST = '/kiv_app/v3/blood-spot-cards/';
const cardAt = (id: string) => `${LIST}${encodeURIComponent(id)}/`;

const { bloodSpotCard } = apiTagTypes;

export const taskApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getBloodSpotCard: build.query<BloodSpotCard, string>({ query: cardAt }),
    getBloodSpotCards: build.query<BloodSpotCard[], void, { results: BloodSpotCard[] }>({
      query: () => LIST,
      transformResponse: ({ results }: { results: BloodSpotCard[] }) => results,
      providesTags: [bloodSpotCard],
    }),
    completeBloodSpotCard: build.mutation<BloodSpotCard, BloodSpotCard>({
      query: (body) => ({ url: LIST, method: 'POST', body }),
      invalidatesTags: [bloodSpotCard],
    }),
    updateBloodSpotCard: build.mutation<BloodSpotCard, BloodSpotCard>({
      query: (body) => ({ url: cardAt(body.id), method: 'PUT', body }),
      invalidatesTags: [bloodSpotCard],
      // Updates the list before it has reloaded. Otherwise, the member's next change could restore the old
      // card.
      async onQueryStarted(_body, { dispatch, queryFulfilled }) {
        const stored = await dataOrUndefined(queryFulfilled);
        if (!stored) return;
        const update = (cards: BloodSpotCard[]) =>
          cards.map((card) => (card.id === stored.id ? stored : card));
        dispatch(taskApi.util.updateQueryData('getBloodSpotCards', undefined, update));
      },
    }),
  }),
});

export const { useGetBloodSpotCardsQuery } = taskApi;
