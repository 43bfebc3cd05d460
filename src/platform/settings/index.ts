import { Platform } from 'react-native';

import { staffEmailDomain } from './staff-email-domain';

// Values fixed when the app is built. Every address has a local default, so that a checkout runs without
// any account; a hosted build sets EXPO_PUBLIC_… variables. Expo replaces only literal `process.env.NAME`.

function localBackend(): string {
  if (Platform.OS === 'web' && typeof location !== 'undefined') return location.origin;
  return 'http://10.0.2.2:4000'; // the computer, as the Android emulator sees it
}

const backend = process.env.EXPO_PUBLIC_BACKEND || localBackend();

export const settings = {
  backend,
  /** Hosts of the three service origins, without a slash at the end. */
  monolithHost: process.env.EXPO_PUBLIC_MONOLITH_HOST || `${backend}/monolith`,
  gatewayHost: process.env.EXPO_PUBLIC_GATEWAY_HOST || `${backend}/gateway`,
  unifiedHost: process.env.EXPO_PUBLIC_UNIFIED_HOST || `${backend}/unified`,
  cmsHost: process.env.EXPO_PUBLIC_CMS_HOST || `${backend}/cms`,
  /** The film that invites lapsed members back. */
  heroVideoAddress:
    process.env.EXPO_PUBLIC_HERO_VIDEO_ADDRESS || `${backend}/cms/assets/10000/films/membership.mp4`,
  /** The chat of support groups. */
  communityChatHost: process.env.EXPO_PUBLIC_COMMUNITY_CHAT_HOST || `${backend}/chat`,
  statusPageHost: process.env.EXPO_PUBLIC_STATUS_PAGE_HOST || `${backend}/status-page`,
  websiteHost: process.env.EXPO_PUBLIC_WEBSITE_HOST || `${backend}/website`,
  /** Delivers those of the website's articles that are tried out in several forms. */
  articleTestsHost: process.env.EXPO_PUBLIC_ARTICLE_TESTS_HOST || `${backend}/website`,
  /** Where links into the app begin. Locally the app itself answers them. */
  appLinkHost: process.env.EXPO_PUBLIC_APP_LINK_HOST || backend,
  helpCentreHost: process.env.EXPO_PUBLIC_HELP_CENTRE_HOST || `${backend}/website/help-centre`,
  supportChatHost: process.env.EXPO_PUBLIC_SUPPORT_CHAT_HOST || `${backend}/website/support-chat`,
  supportPagesHost: process.env.EXPO_PUBLIC_SUPPORT_PAGES_HOST || `${backend}/website/support-pages`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@kiv.test',
  /** Where the couriers of test kits tell how far a parcel is. */
  dpdLookupHost: process.env.EXPO_PUBLIC_DPD_LOOKUP_HOST || `${backend}/couriers/dpd`,
  dpdTrackingHost: process.env.EXPO_PUBLIC_DPD_TRACKING_HOST || `${backend}/couriers/dpd`,
  upsTrackingHost: process.env.EXPO_PUBLIC_UPS_TRACKING_HOST || `${backend}/couriers/ups`,
  playStoreHost: process.env.EXPO_PUBLIC_PLAY_STORE_HOST || `${backend}/website/play-store`,
  appStoreHost: process.env.EXPO_PUBLIC_APP_STORE_HOST || `${backend}/website/app-store`,
  /** Tells the newest version in the store. */
  storeVersionAddress: process.env.EXPO_PUBLIC_STORE_VERSION_ADDRESS || `${backend}/app-store/version`,
  /** Names the oldest versions of the app that may still run. */
  minVersionsAddress: process.env.EXPO_PUBLIC_MIN_VERSIONS_ADDRESS || `${backend}/min-versions.json`,
  /** A public website of recipes, from which one is imported as an example. */
  recipeWebsiteHost: process.env.EXPO_PUBLIC_RECIPE_WEBSITE_HOST || `${backend}/website/recipe-website`,
  /** Gives the icons of the websites that recipes come from. */
  faviconHost: process.env.EXPO_PUBLIC_FAVICON_HOST || `${backend}/favicons`,
  typeformHost: process.env.EXPO_PUBLIC_TYPEFORM_HOST || `${backend}/website/typeform`,
  appFeedbackFormId: process.env.EXPO_PUBLIC_APP_FEEDBACK_FORM_ID || 'kivFrmFb',
  /** The surveys of the test programme: two differ by country, the others are the same for all. */
  healthAssessmentFormGB: process.env.EXPO_PUBLIC_HEALTH_ASSESSMENT_FORM_GB || 'KIVHAGB',
  healthAssessmentFormUS: process.env.EXPO_PUBLIC_HEALTH_ASSESSMENT_FORM_US || 'KIVHAUS',
  advancedAssessmentFormGB: process.env.EXPO_PUBLIC_ADVANCED_ASSESSMENT_FORM_GB || 'kivAdvGB',
  advancedAssessmentFormUS: process.env.EXPO_PUBLIC_ADVANCED_ASSESSMENT_FORM_US || 'kivAdvUS',
  dietFormId: process.env.EXPO_PUBLIC_DIET_FORM_ID || 'kivDiet1',
  retestHealthFormId: process.env.EXPO_PUBLIC_RETEST_HEALTH_FORM_ID || 'KIVRTHA',
  /** Stands in the address of a form's last page, and of no other. */
  formEndMarker: process.env.EXPO_PUBLIC_FORM_END_MARKER || '/website/form-answered',
  /** Leads whoever gets it from a member to the app. */
  shareLink: process.env.EXPO_PUBLIC_SHARE_LINK || `${backend}/website/get-the-app`,
  surveyMonkeyHost: process.env.EXPO_PUBLIC_SURVEY_MONKEY_HOST || `${backend}/website/surveymonkey`,
  /** Empty: the hosted identity service is used; else the origin of a local one. */
  localIdentityOrigin: process.env.EXPO_PUBLIC_IDENTITY_HOST ?? backend,
  /** Lets the app read editorial content, and no more. */
  cmsReadKey: process.env.EXPO_PUBLIC_CMS_READ_KEY || 'local-cms-key',
  identityApiKey: process.env.EXPO_PUBLIC_IDENTITY_API_KEY || 'local-key',
  identityProject: process.env.EXPO_PUBLIC_IDENTITY_PROJECT || 'kiv-local',
  googleAccountsPage: process.env.EXPO_PUBLIC_GOOGLE_ACCOUNTS_PAGE || `${backend}/google-accounts`,
  googleClientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID || 'local-google-client',
  /** The crash-report project's address: https://KEY@HOST/NUMBER. */
  crashReportDsn: process.env.EXPO_PUBLIC_CRASH_REPORT_DSN ?? '',
  classicAnalyticsToken: process.env.EXPO_PUBLIC_CLASSIC_ANALYTICS_TOKEN ?? 'local-classic',
  freemiumAnalyticsToken: process.env.EXPO_PUBLIC_FREEMIUM_ANALYTICS_TOKEN ?? 'local-freemium',
  /** Where problems are reported. Without the key it never starts. */
  bugReportHost: process.env.EXPO_PUBLIC_BUG_REPORT_HOST || `${backend}/bug-reports`,
  bugReportKey: process.env.EXPO_PUBLIC_BUG_REPORT_KEY ?? 'local-bug-reports',
  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '',
  staffEmailDomain,
  /** Exactly "true" gives a build the gallery of components, which members’ builds lack. */
  componentGallery: process.env.EXPO_PUBLIC_COMPONENT_GALLERY ?? '',
  /** The change that a preview build was made from: its number and its title. */
  previewNumber: process.env.EXPO_PUBLIC_PREVIEW_NUMBER ?? '',
  previewTitle: process.env.EXPO_PUBLIC_PREVIEW_TITLE ?? '',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  marketingGroupId: process.env.EXPO_PUBLIC_MARKETING_GROUP_ID ?? 'local-marketing-group',
  /** Where the phone reports no application id (the browser), this one decides the type of the build. */
  applicationId: process.env.EXPO_PUBLIC_APPLICATION_ID || 'com.joinkiv.result.debug',
  /** Builds for tests on devices, which see no barcodes, offer some to choose from. */
  isEndToEndTest: process.env.EXPO_PUBLIC_END_TO_END_TEST === 'true',
  buildDate: process.env.EXPO_PUBLIC_BUILD_DATE || '2026-12-23T00:00:00Z',
};
