import { settings } from '~/platform/settings';

const pictureAt = (file: string) => `${settings.cmsHost}/assets/10000/${file}`;

/** Pictures for announcements about results, named after what they show. */
export const modularResultsImages = {
  recipeAndScores: pictureAt('1727255065-recipe-and-scores.png'),
  microbiomeResultsSoon: pictureAt('1727255065-microbiome-results-soon.png'),
  kivClubs: pictureAt('1730721307-kiv-clubs.png'),
  microbiomeResultsHere: pictureAt('1727255065-microbiome-results-here.png'),
  scoresMorePrecise: pictureAt('1727255065-scores-more-precise.png'),
  improveGutHealth: pictureAt('1727255064-improve-gut-health.png'),
  resultsInProfile: pictureAt('1728659913-results-in-profile-v2.png'),
} as const;
