import { settings } from '~/platform/settings';

const { websiteHost, helpCentreHost, supportPagesHost, playStoreHost, appStoreHost } = settings;

const article = (name: string) => `${helpCentreHost}/en/articles/${name}`;
const playStoreApp = (id: string) => `${playStoreHost}/store/apps/details?id=${id}`;

export const ExternalUrls = {
  KivWebsite: `${websiteHost}/`,
  Plenta: `${websiteHost}/plenta`,
  PrivacyPolicy: `${websiteHost}/privacy-policy`,
  FreemiumTerms: `${websiteHost}/free-terms`,
  FreemiumFAQs: `${supportPagesHost}/Support-00000000000000000000000000000001`,

  ScoreConfidenceInfo: article('1000002-score-confidence-explained'),
  BloodSugarScoreInfo: article(
    '1000003-what-is-the-blood-sugar-impact-score-and-how-is-it-calculated-for-each-food',
  ),
  BloodFatScoreInfo: article(
    '1000004-what-is-the-blood-fat-impact-score-and-how-is-it-calculated-for-each-food',
  ),
  GutHealthScoreInfo: article(
    '1000005-what-is-the-gut-health-impact-score-and-how-is-it-calculated-for-each-food',
  ),
  DietAssessmentNS: article('1000009-your-diet-assessment-kiv-101-what-you-need-to-do'),
  DietAssessment: article('1000010-your-diet-assessment-kiv-101-what-you-need-to-do'),
  PrepareDay2Test: article('1000006-day-2-what-you-need-to-do'),
  PrepareDay3Test: article('1000007-day-3-what-you-need-to-do'),

  AddingFoods: article('1000011-ugc-barcode'),

  LibreLinkUSAndroidApp: playStoreApp('com.freestylelibre.app.us'),
  LibreLinkUKAndroidApp: playStoreApp('com.freestylelibre.app.gb'),
  Libre3USAndroidApp: playStoreApp('com.freestylelibre3.app.us'),
  Libre3UKAndroidApp: playStoreApp('com.freestylelibre3.app.gb'),
  LibreLinkUSiOSApp: `${appStoreHost}/us/app/freestyle-librelink-us/id1325992472`,
  LibreLinkUKiOSApp: `${appStoreHost}/gb/app/freestyle-librelink-gb/id1307017454`,
  Libre3USiOSApp: `${appStoreHost}/us/app/freestyle-libre-3-us/id1524572429`,
  Libre3UKiOSApp: `${appStoreHost}/gb/app/freestyle-libre-3-gb/id1610185835`,
} as const;

/** The app's page in the Play Store. */
export const UpgradeUrl = playStoreApp('com.joinkiv.results');

/** Query strings for links, without the "?". */
export const UTMParameters = {
  CompanionPlenta: 'utm_medium=kiv_app&utm_source=companion&utm_campaign=pnt',
} as const;

const withoutScheme = (url: string) => url.replace(/^https?:/, '');

/**
 * Returns the number of the help-centre article at this address. The support chat needs it to open the
 * article.
 */
export function getHelpCentreArticleId(url: string): string | undefined {
  const articles = withoutScheme(article(''));
  const address = withoutScheme(url);
  return address.startsWith(articles) ? /^(\d+)-/.exec(address.slice(articles.length))?.[1] : undefined;
}
