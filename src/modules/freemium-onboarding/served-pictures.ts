import { settings } from '~/platform/settings';

const pictureAt = (file: string) => ({ uri: `${settings.cmsHost}/assets/freemium-onboarding/${file}.webp` });

/** Pictures that the app downloads when they are needed. */
export const servedPictures = {
  // The character
  LUMO_TREATMENT_1: pictureAt('lumo-hello'),
  LUMO_TREATMENT_2: pictureAt('lumo-friendly'),
  LUMO_TREATMENT_3: pictureAt('lumo-and-friends'),
  LUMO_FULL_BODY: pictureAt('lumo-full-body'),
  LUMO_CALM: pictureAt('lumo-calm'),
  LUMO_SCRATCH_HEAD: pictureAt('lumo-scratch-head'),

  // Pages before the first meal, and the one just after it
  SCIENCE_LOGOS: pictureAt('nutrition-study'),
  STEP_1: pictureAt('step-1'),
  STEP_2: pictureAt('step-2'),
  STEP_3: pictureAt('step-3'),
  WHAT_ARE_BEANS: pictureAt('what-are-beans'),

  // Pages between the questions of the quiz
  REGULAR_MINDFUL_EATING: pictureAt('regular-mindful-eating'),
  SLEEP_ENERGY_RESPONSE: pictureAt('sleep-and-energy'),
  READY_TO_MAKE_CHANGES_RESPONSE: pictureAt('ready-to-change'),
  RECHARGE_SCORE: pictureAt('recharge-score'),
  SCAN_BARCODES_WITH_KIV_APP: pictureAt('scan-barcodes'),
  PLANT_VARIETY_RESPONSE: pictureAt('plant-variety'),
  RECHARGE_SCORE_PREVIEW: pictureAt('recharge-score-preview'),
};

/** Sample reviews: four for the upper row of the carousel, four for the lower one. */
export const reviewPictures = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => {
  const { uri } = pictureAt(`review-${number}`);
  return { uri: `${uri}?w=1000` };
});
