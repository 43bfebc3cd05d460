import { buildWebApp } from '../scripts/build-web.mjs';
import { findBrowser } from '../scripts/find-browser.mjs';

import { measureBackend } from './backend.ts';
import { buildBenchPages, buildEmptyApp } from './build-pages.ts';
import { measureCommunity } from './community.ts';
import { isMissed, printFigures, type Figure } from './figures.ts';
import { measureFirstOpenings } from './first-openings.ts';
import { measureFoods } from './foods.ts';
import { measureLists } from './lists.ts';
import { measureSlowness } from './pace.ts';
import { measurePhoto } from './photo.ts';
import { measurePresses } from './presses.ts';
import { measureQuiz } from './quiz.ts';
import { measureRecipes } from './recipes.ts';
import { measureResults } from './results.ts';
import { measureReturningMember } from './returning-member.ts';
import { serveApp, serveEmptyApp } from './serve.ts';
import { measureShoppingList } from './shopping-list.ts';
import { measureStartUp } from './start-up.ts';
import { measureTestProgramme } from './test-programme.ts';

// `npm run bench` measures everything. `npm run bench -- --check` also fails if a value misses its goal
// twice.

process.env.CHROMIUM = await findBrowser();
const [, emptyFolder, pagesFolder] = await Promise.all([buildWebApp(), buildEmptyApp(), buildBenchPages()]);
const app = await serveApp(process.env.WEB_APP ?? 'dist');
const emptyApp = await serveEmptyApp(emptyFolder);
const pages = await serveApp(pagesFolder);

const measurements: Record<string, () => Promise<Figure[]>> = {
  'Start, as ratios to an empty app': () => measureStartUp(app, emptyApp),
  'Return of a member': measureReturningMember,
  'Screens that open for the first time': measureFirstOpenings,
  'Presses, until they show': measurePresses,
  'Diary and tasks after two years': measureTestProgramme,
  'Results and reports': measureResults,
  'A photographed meal': measurePhoto,
  Lists: () => measureLists(pages),
  'A shopping list of 300 rows': measureShoppingList,
  'The community': measureCommunity,
  'Finding foods': measureFoods,
  'A member’s own recipes': measureRecipes,
  'Opening the quiz, as a ratio': () => measureQuiz(pages),
  'Backend, for 20,000 meals as a ratio to 200': measureBackend,
};

let slownessBefore = await measureSlowness(emptyApp);

/** Measures and prints the values. Returns the names of those that missed their goals. */
async function judge(title: string, measure: () => Promise<Figure[]>): Promise<string[]> {
  const figures = await measure();
  const slownessAfter = await measureSlowness(emptyApp);
  const slowness = (slownessBefore + slownessAfter) / 2;
  slownessBefore = slownessAfter;
  printFigures(title, figures, slowness);
  return figures.filter((figure) => isMissed(figure, slowness)).map(({ name }) => name);
}

console.log('Median values. The CPU is slowed down to a quarter of its speed.');
let isWell = true;
for (const [title, measure] of Object.entries(measurements)) {
  const missed = await judge(title, measure);
  if (missed.length === 0) continue;
  // Measures again, because other work on the machine may have slowed the app down. A real problem appears
  // both times.
  const missedAgain = await judge(`${title}, measured again`, measure);
  if (missedAgain.some((name) => missed.includes(name))) isWell = false;
}
process.exit(!isWell && process.argv.includes('--check') ? 1 : 0);
