import { plainGet, plainPost } from '~/services/base/plain-request';

import { formsServiceApi } from './client';
import type { ServerForm } from './transform-form';
import { transformFormConfigV1Response } from './transform-v1';
import { transformFormConfigV2Response } from './transform-v2';
import type { FormConfig, FormResponse } from './types';

const FIVE_MINUTES_S = 300;

interface FormRequest {
  id: string;
  locale: string;
}

export const formsEndpoints = formsServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getFormConfig: build.query<FormConfig, FormRequest, ServerForm>({
      query: ({ id, locale }) => ({
        url: `/public/v1/config/${encodeURIComponent(id)}`,
        params: { locale },
      }),
      transformResponse: transformFormConfigV1Response,
    }),
    getFormConfigV2: build.query<FormConfig, FormRequest, ServerForm>({
      query: ({ id, locale }) => ({
        url: `/public/v2/config/${encodeURIComponent(id)}`,
        params: { locale },
      }),
      transformResponse: transformFormConfigV2Response,
      keepUnusedDataFor: FIVE_MINUTES_S,
    }),
    saveResponse: build.mutation<string, { formResponse: FormResponse }>({
      query: ({ formResponse }) => ({
        url: '/public/v1/response',
        method: 'POST',
        body: formResponse,
        responseHandler: 'text',
      }),
    }),

    // No screen uses these endpoints of the service.
    getResponse: build.query(plainGet('/public/v1/response/{formId}')),
    getResponses: build.query(plainGet('/public/v1/responses/{formId}/{questionId}')),
    createOrUpdate: build.mutation(plainPost('/public/webhook/form/item/{id}')),
    saveFormConfigFromDato: build.mutation(plainPost('/public/v2/config/save')),
  }),
});

export const { useGetFormConfigQuery, useGetFormConfigV2Query, useSaveResponseMutation } = formsEndpoints;
