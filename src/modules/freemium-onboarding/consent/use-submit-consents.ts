import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { sendSurely } from '~/shared/outbox/outbox';
import { useAppDispatch } from '~/store/store';
import { within } from '~/utils/within';

import { createDataConsentSubmittedEvent } from '../onboarding-events';
import { consentRows, type Consents } from './consents';

/** After this time, the member continues, and the outbox goes on trying to send the consents. */
const LONGEST_WAIT_MS = 1000;

export function useSubmitConsents() {
  const dispatch = useAppDispatch();
  const { username = '' } = useFirebaseAuthContext();
  return async (consents: Consents) => {
    const given = consentRows.map(({ consent }) => consent).filter((consent) => consents[consent]);
    freemiumAnalyticsService.track(
      createDataConsentSubmittedEvent({
        hasConsentedTOS: consents.TERMS_AND_CONDITIONS,
        hasConsentedPrivacyPolicy: consents.PRIVACY_POLICY,
        hasConsentedProductImprovement: consents.PRODUCT_IMPROVEMENT,
      }),
    );
    await within(LONGEST_WAIT_MS, dispatch(sendSurely('legalConsents', username, given)));
  };
}
