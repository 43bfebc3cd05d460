import type { FreemiumEvent } from '~/analytics/freemium/app-events';

/**
 * Returns a function that builds events with this name. `read` picks the properties to send from a larger
 * object. Properties that are `undefined` or empty are left out.
 */
const define =
  <Values>(event_name: string, read: (values: Values) => object) =>
  (values: Values): FreemiumEvent => ({
    event_name,
    ...Object.fromEntries(
      Object.entries(read(values)).filter(([, value]) => value !== undefined && value !== ''),
    ),
  });

interface Tap {
  tapLocation: string;
  /** Text of the button. */
  ctaTitle?: string;
}

const tapOf = ({ tapLocation, ctaTitle }: Tap) => ({ tap_location: tapLocation, cta_title: ctaTitle });

export const createOnboardingFlowViewedEvent = define(
  'Onboarding_Flow_Viewed',
  ({ pageName, type }: { pageName: string; type?: string }) => ({ page_name: pageName, type }),
);

export const createOnboardingScreenTappedEvent = define(
  'Onboarding_Screen_Tapped',
  ({ pageName, ...tap }: Tap & { pageName: string }) => ({ page_name: pageName, ...tapOf(tap) }),
);

export const createOnboardingQuizOptionTappedEvent = define(
  'Onboarding_Quiz_Option_Tapped',
  ({ pageName, tapLocation }: { pageName: string; tapLocation: string }) => ({
    page_name: pageName,
    tap_location: tapLocation,
  }),
);

export const createNotificationScreenTappedEvent = define(
  'Notification_Screen_Tapped',
  ({ tapLocation }: { tapLocation: string }) => ({ tap_location: tapLocation, type: 'notifications' }),
);

interface DataConsents {
  hasConsentedTOS: boolean;
  hasConsentedPrivacyPolicy: boolean;
  hasConsentedProductImprovement: boolean;
}

export const createDataConsentSubmittedEvent = define('Data_Consent_Submitted', (consents: DataConsents) => ({
  terms_and_conditions: consents.hasConsentedTOS,
  privacy_policy: consents.hasConsentedPrivacyPolicy,
  product_improvement: consents.hasConsentedProductImprovement,
}));

export const createCreateAccountTappedEvent = define(
  'Create_Account_Tapped',
  ({ tapLocation }: { tapLocation: string }) => ({ page_name: 'create_account', tap_location: tapLocation }),
);

export const createEmailPasswordScreenTappedEvent = define('Email_Password_Screen_Tapped', (tap: Tap) => ({
  page_name: 'email_password',
  ...tapOf(tap),
}));

export const createMarketingScreenTappedEvent = define('Marketing_Screen_Tapped', (tap: Tap) => ({
  page_name: 'marketing_opt_in',
  ...tapOf(tap),
}));

interface SsoError {
  provider: 'google' | 'firebase';
  errorCode?: string;
  errorMessage: string;
}

export const createSSOAccountCreationErrorEvent = define(
  'SSO_Account_Creation_Error_Received',
  ({ provider, errorCode, errorMessage }: SsoError) => ({
    provider,
    error_code: errorCode,
    error_message: errorMessage,
  }),
);

export const createDoYouHaveFoodScreenTappedEvent = define('Do_You_Have_Food_Screen_Tapped', (tap: Tap) => ({
  page_name: 'do_you_have_food_question',
  ...tapOf(tap),
}));

export const createSnapOrPreDefinedMealScreenTappedEvent = define(
  'Snap_Or_Pre_Defined_Meal_Screen_Tapped',
  tapOf,
);

export const createPreDefinedMealSnapScreenTappedEvent = define(
  'Pre_Defined_Meal_Snap_Screen_Tapped',
  ({ tapLocation }: { tapLocation: string }) => ({ tap_location: tapLocation }),
);

interface PreDefinedMealTap extends Tap {
  mealType: string;
  swipeDirection?: 'left' | 'right';
}

export const createPreDefinedMealScreenTappedEvent = define(
  'Pre_Defined_Meal_Screen_Tapped',
  ({ tapLocation, mealType, ctaTitle, swipeDirection }: PreDefinedMealTap) => ({
    tap_location: tapLocation,
    meal_type: mealType,
    cta_title: ctaTitle,
    swipe_direction: swipeDirection,
  }),
);

interface PreDefinedMealChoice {
  mealType: string;
  mealName: string;
  /** The place of the meal in the carousel, from 1. */
  rank: number;
}

export const createPreDefinedMealSelectedEvent = define(
  'Pre_Defined_Meal_Selected',
  ({ mealType, mealName, rank }: PreDefinedMealChoice) => ({
    meal_type: mealType,
    meal_name: mealName,
    rank,
  }),
);

export const createFontScaleEnabledEvent = define(
  'Font_Scaling_Enabled',
  ({ fontScale }: { fontScale: number }) => ({ font_scale: Math.round(fontScale * 10) / 10 }),
);

export const screenReaderEnabledEvent: FreemiumEvent = { event_name: 'Screen_Reader_Enabled' };
