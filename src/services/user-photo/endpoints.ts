import { plainGet, plainPost } from '~/services/base/plain-request';

import { userPhotoServiceApi } from './client';

type PhotoType = 'PHOTO_LOGGING';

export const userPhotoServiceEndpoints = userPhotoServiceApi.injectEndpoints({
  endpoints: (build) => ({
    /** Returns an address to which the photo can be uploaded for a short time. */
    getPhotoUploadUrl: build.mutation<
      { upload_url: string; photo_id: string },
      { filename: string; type: PhotoType }
    >({
      query: (params) => ({ url: '/public/photo/upload-url', method: 'POST', params }),
    }),
    saveUserPhoto: build.mutation<
      { photo_id: string; source_url_external: string },
      { type: PhotoType; body: FormData }
    >({
      query: ({ type, body }) => ({ url: '/public/photo', method: 'POST', params: { type }, body }),
    }),

    // No screen uses these endpoints of the service.
    getPhotoUrl: build.query({ ...plainGet('/public/photo/{photoId}/url'), keepUnusedDataFor: 0 }),
    getPhoto: build.query(plainGet('/public/photo/{photoId}')),
    getPhoto1: build.query(plainGet('/private/photo/{photoId}')),
    getPhotoUrl1: build.query(plainGet('/private/photo/{photoId}/url')),
    purgeDataFromLoadTesting: build.mutation(plainPost('/private/purge-data-from-load-testing')),
  }),
});

export const { useGetPhotoUploadUrlMutation, useSaveUserPhotoMutation } = userPhotoServiceEndpoints;
