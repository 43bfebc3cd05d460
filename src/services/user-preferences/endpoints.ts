import { plainGet, plainPost } from '~/services/base/plain-request';
import { settleLetter } from '~/services/base/settle-letter';

import { userpreferencesServiceApi } from './client';

export type LegalConsent = 'TERMS_AND_CONDITIONS' | 'PRIVACY_POLICY' | 'PRODUCT_IMPROVEMENT';

export const userPreferencesEndpoints = userpreferencesServiceApi.injectEndpoints({
  endpoints: (build) => ({
    /**
     * Saves everything that the member has agreed to. Consents that are missing in `body` count as refused.
     */
    createOrUpdateLegalConsent: build.mutation<unknown, { body: LegalConsent[] }>({
      query: ({ body }) => ({ url: '/public/v1/legal-consent/me', method: 'POST', body }),
      onQueryStarted: settleLetter('legalConsents'),
    }),

    // No screen uses these endpoints of the service.
    getLegalConsent: build.query(plainGet('/public/v1/legal-consent/me')),
    getUserPreferences: build.query(plainGet('/public/v1/user/me')),
    createUserPreferences: build.mutation(plainPost('/public/v1/user/me')),
  }),
});

export const { useCreateOrUpdateLegalConsentMutation } = userPreferencesEndpoints;
