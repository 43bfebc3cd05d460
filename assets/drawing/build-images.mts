/**
 * Draws the pictures of the app: node assets/drawing/build-images.mts [part of a file's name]
 * The extension of the file decides its format.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from 'playwright-core';
import sharp from 'sharp';

import { findBrowser } from '../../scripts/find-browser.mjs';
import { brandPictures } from './pictures/brand.mts';
import { communityPictures, servedCommunityPictures } from './pictures/community.mts';
import { companionPictures, servedCompanionPictures } from './pictures/companion.mts';
import { clubPictures } from './pictures/clubs.mts';
import { coreLoopPictures } from './pictures/core-loop.mts';
import { diaryPictures } from './pictures/diary.mts';
import { dishes } from './pictures/dishes.mts';
import { featurePictures } from './pictures/features.mts';
import { foodCategoryPictures } from './pictures/food-categories.mts';
import { foods } from './pictures/foods.mts';
import { foodResponses } from './pictures/food-responses.mts';
import { foodSearchPictures } from './pictures/food-search.mts';
import { foodSubmissionPictures } from './pictures/food-submission.mts';
import { gutTestPictures } from './pictures/gut-tests.mts';
import { improvePictures, servedImprovePictures } from './pictures/improve.mts';
import { kitOnboardingPictures } from './pictures/kit-onboarding.mts';
import { lessonPictures } from './pictures/lessons.mts';
import { loggingOnboardingPictures } from './pictures/logging-onboarding.mts';
import { svg, type Picture } from './parts/kit.mts';
import { membershipPictures } from './pictures/membership.mts';
import { launchPictures } from './pictures/launch.mts';
import { packagedOnboarding } from './pictures/onboarding/packaged.mts';
import { servedOnboarding } from './pictures/onboarding/served.mts';
import { planningPictures } from './pictures/planning.mts';
import { servedProfilePictures } from './pictures/profile.mts';
import { programPictures } from './pictures/programs.mts';
import { recipePictures } from './pictures/recipes/recipe-pictures.mts';
import { referralPictures, servedRejoinPictures } from './pictures/rejoin.mts';
import { resultsPlaybackPictures, servedResultsPictures } from './pictures/results-playback.mts';
import { scoreDisclaimerPictures } from './pictures/score-disclaimers.mts';
import { sensorAndBloodTestPictures } from './pictures/sensor-and-blood-tests.mts';
import { startDatePictures } from './pictures/start-date.mts';
import { servedTaskPictures } from './pictures/tasks.mts';
import { testMealPictures } from './pictures/test-meals.mts';
import { testTaskPictures } from './pictures/test-tasks.mts';

const inFolder = (folder: string, drawings: Record<string, Picture>) =>
  Object.fromEntries(Object.entries(drawings).map(([name, drawing]) => [`${folder}/${name}`, drawing]));

const pictures: Record<string, Picture> = {
  ...brandPictures,
  ...testMealPictures,
  ...sensorAndBloodTestPictures,
  ...testTaskPictures,
  ...inFolder('images/tasks/task/study-start-clear-testing', startDatePictures),
  ...gutTestPictures,
  ...diaryPictures,
  ...inFolder('images/core-loop', coreLoopPictures),
  ...inFolder('images/freemium-onboarding', packagedOnboarding),
  ...inFolder('images/membership', membershipPictures),
  ...inFolder('images/cms', servedOnboarding),
  ...inFolder('images/cms', servedProfilePictures),
  ...inFolder('images/cms', servedTaskPictures),
  ...inFolder('images/cms', servedRejoinPictures),
  ...inFolder('images/referral', referralPictures),
  ...inFolder('images/freemium-ugc', foodSubmissionPictures),
  ...inFolder('images/launch', launchPictures),
  ...inFolder('images/food-responses', foodResponses),
  ...inFolder('images/kit-onboarding', kitOnboardingPictures),
  ...inFolder('images/logging-onboarding', loggingOnboardingPictures),
  ...inFolder('images/results-playback', resultsPlaybackPictures),
  ...inFolder('images/cms', servedResultsPictures),
  ...inFolder('images/cms', servedImprovePictures),
  ...inFolder('images/food-cards', foodCategoryPictures),
  ...inFolder('images/score-disclaimer', scoreDisclaimerPictures),
  ...inFolder('images', featurePictures),
  ...inFolder('images', companionPictures),
  ...inFolder('images/cms', servedCompanionPictures),
  ...inFolder('images', foodSearchPictures),
  ...inFolder('images', planningPictures),
  ...inFolder('images', improvePictures),
  ...inFolder('images', programPictures),
  ...inFolder('images', communityPictures),
  ...inFolder('images/cms', servedCommunityPictures),
  ...inFolder('images/clubs', clubPictures),
  ...inFolder('images/lessons', lessonPictures),
  ...inFolder('images/recipes', recipePictures),
  ...Object.fromEntries(Object.entries(foods).map(([name, food]) => [`images/food/${name}.webp`, food])),
  ...Object.fromEntries(Object.entries(dishes).map(([name, dish]) => [dishFile(name), dish])),
};

/** Returns the path of a dish's picture. Three of them are part of the app; the backend serves the others. */
function dishFile(name: string) {
  const isPackaged = ['stuffed-peppers', 'chicken-poke', 'grilled-halloumi'].includes(name);
  return isPackaged
    ? `images/freemium-onboarding/pre-defined-meal-${name}.jpeg`
    : `images/pre-defined-meals/${name}.jpeg`;
}

/** The pages are made with `setContent` and can't load files, so they contain the fonts. */
const fontFaces = [
  'LotaGrotesqueAlt1-Light',
  'LotaGrotesqueAlt1-Regular',
  'LotaGrotesqueAlt1-SemiBold',
  'Nantes-Book',
]
  .map((name) => {
    const data = readFileSync(join(import.meta.dirname, `../../public/fonts/${name}.woff2`), 'base64');
    return `@font-face { font-family: '${name}'; src: url(data:font/woff2;base64,${data}) }`;
  })
  .join('');

const FRAME_MS = 120;

const wanted = process.argv[2] ?? '';
const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--no-sandbox'],
});
const page = await browser.newPage();

for (const [file, picture] of Object.entries(pictures)) {
  if (!file.includes(wanted)) continue;
  const target = join(import.meta.dirname, '..', file);
  mkdirSync(dirname(target), { recursive: true });
  if (file.endsWith('.svg')) {
    writeFileSync(target, svg(picture));
    continue;
  }
  const width = picture.pixels ?? picture.width;
  const height = Math.round((width * picture.height) / picture.width);
  await page.setViewportSize({ width, height });
  const shoot = async (body: string) => {
    await page.setContent(
      `<style>${fontFaces} body { margin: 0 } svg { display: block; width: ${width}px }</style>${svg({ ...picture, body })}`,
    );
    await page.evaluate(() => document.fonts.ready);
    return page.screenshot({ omitBackground: true });
  };
  if (picture.frames) {
    const frames: Buffer[] = [];
    for (const frame of picture.frames) frames.push(await shoot(frame));
    await sharp(frames, { join: { animated: true } })
      .gif({ delay: frames.map(() => FRAME_MS), loop: 0, effort: 10, interFrameMaxError: 8 })
      .toFile(target);
    continue;
  }
  const image = sharp(await shoot(picture.body));
  if (file.endsWith('.png'))
    await image.png(picture.isExact ? {} : { palette: true, quality: 90, effort: 10 }).toFile(target);
  else if (file.endsWith('.webp'))
    await image.webp({ quality: picture.isExact ? 100 : 82, effort: 6 }).toFile(target);
  else await image.jpeg({ quality: 82, mozjpeg: true }).toFile(target);
}
await browser.close();

writeFileSync(
  join(import.meta.dirname, '../images/food/food-pictures.generated.ts'),
  `// Written by assets/drawing/build-images.mts.

/** The foods that have a picture, NAME.webp, in this folder. */
export const foodPictures = [
${Object.keys(foods)
  .map((name) => `  '${name}',\n`)
  .join('')}] as const;

export type FoodPicture = (typeof foodPictures)[number];
`,
);
