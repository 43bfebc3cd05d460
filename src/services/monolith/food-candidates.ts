import { baseApi } from './client';

const PATH = '/kiv_app/v3/food-candidates/crowd_sourced_product/';

interface FoodCandidate {
  barcode: string;
  country_code: 'GB' | 'US' | 'Unknown';
  /** Addresses of the uploaded photos. */
  photo_front_of_pack: string;
  photo_back_of_pack: string;
  photo_barcode: string;
  photo_ingredient_list: string;
}

interface StoredFoodCandidate {
  photo_front_of_pack?: string | null;
  /** When our team reviewed the photos. Missing until then. */
  actioned_at?: string | number | null;
  name?: string | null;
}

export const foodCandidatesApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    addFoodCandidate: build.mutation<unknown, { foodCandidate: FoodCandidate }>({
      query: ({ foodCandidate: body }) => ({ url: PATH, method: 'POST', body }),
    }),
    getFoodCandidate: build.query<StoredFoodCandidate | null, { candidateId: string }>({
      extraOptions: { mayBeNull: true },
      query: ({ candidateId }) => `${PATH}${encodeURIComponent(candidateId)}/`,
    }),
  }),
});

export const { useAddFoodCandidateMutation, useGetFoodCandidateQuery } = foodCandidatesApi;
