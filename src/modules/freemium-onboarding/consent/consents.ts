import type { LegalConsent } from '~/services/user-preferences/endpoints';
import '~/translations/en/onboarding-intro';
import { ExternalUrls } from '~/utils/external-urls';

export type Consents = Readonly<Record<LegalConsent, boolean>>;

const allTurned = (isOn: boolean): Consents => ({
  TERMS_AND_CONDITIONS: isOn,
  PRIVACY_POLICY: isOn,
  PRODUCT_IMPROVEMENT: isOn,
});

export const noConsents = allTurned(false);
export const allConsents = allTurned(true);

/** The rows of the page. Consents are sent in the same order. */
export const consentRows = [
  {
    consent: 'TERMS_AND_CONDITIONS',
    textKey: 'data-consent-screen.tos',
    textLink: ExternalUrls.FreemiumTerms,
    accessibilityLabelKey: 'data-consent-screen.accessibility-label-tos',
    testID: 'terms-toggle',
  },
  {
    consent: 'PRIVACY_POLICY',
    textKey: 'data-consent-screen.privacy-policy',
    textLink: ExternalUrls.PrivacyPolicy,
    accessibilityLabelKey: 'data-consent-screen.accessibility-label-pp',
    testID: 'privacy-toggle',
  },
  {
    consent: 'PRODUCT_IMPROVEMENT',
    textKey: 'data-consent-screen.product-improvement',
    accessibilityLabelKey: 'data-consent-screen.accessibility-label-product-improvement',
    testID: 'product-improvement-toggle',
  },
] as const;
