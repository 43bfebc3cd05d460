import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import { page, showText } from '../page.ts';
import { found } from '../refusals.ts';
import { entryOf, type Everyone } from '../request.ts';
import { spellFor } from '../spelling.ts';
import { helpArticles, type HelpArticle } from '../tables/help-articles.ts';

/** Stands for the help centre and the support chat. Nobody sits behind the chat: it finds the article that answers. */
export const helpCentre = new Hono<Everyone>();

const addressOf = (id: string) => `/website/help-centre/en/articles/${id}`;

const SAFETY = html`<aside>
  <p>
    <strong>Don’t fast or eat the test meals</strong> if you are pregnant or breastfeeding, have or had an
    eating disorder, or can’t have wheat, milk or egg. With diabetes or another illness, ask your doctor
    first.
  </p>
  <p>
    <strong>Take your medicine as always</strong>, but ask your doctor how if it is for diabetes: your blood
    sugar can fall too low while you fast. If it has to be taken with food, eat, and leave the test out.
  </p>
  <p><strong>Shaky, faint or confused?</strong> Have something sweet at once, and stop the test.</p>
</aside>`;

const showForm = (isFreeApp: boolean) =>
  html`<form action="/website/support-chat/chat">
    ${isFreeApp && html`<input type="hidden" name="free_app" value="true" />`}
    <label>Your question <input name="question" required autocomplete="off" /></label>
    <button>Ask</button>
  </form>`;

/** Articles for members with and without a sensor share a title: one of them is enough in a list. */
const listed = Object.entries(helpArticles).filter(
  ([, { title }], place, all) => all.findIndex(([, other]) => other.title === title) === place,
);

const aboutFreeApp = listed.filter(([, { isAboutFreeApp }]) => isAboutFreeApp);

function showHelp(c: Context<Everyone>, articles: typeof listed) {
  const titles = articles.map(([id, { title }]) => ({ id, title: spellFor(c, { title }).title }));
  return page(
    c,
    'How can we help?',
    html`${showForm(articles === aboutFreeApp)}
      <ul>
        ${titles.map(({ id, title }) => html`<li><a href="${addressOf(id)}">${title}</a></li>`)}
      </ul>`,
  );
}

for (const path of ['/help-centre', '/support-chat/:space{home|messages}'])
  helpCentre.get(path, (c) => showHelp(c, listed));

/** The free app opens its questions and answers here. */
helpCentre.get('/support-pages/*', (c) => showHelp(c, aboutFreeApp));

helpCentre.get('/help-centre/en/articles/:article', (c) => {
  const [id = ''] = c.req.param('article').split('-');
  const article = found(entryOf(helpArticles, id), 'article');
  return showText(c, article, html`${article.isAboutTests && SAFETY}`);
});

helpCentre.get('/support-chat/chat', (c) => {
  const question = c.req.query('question')?.trim();
  const isFreeApp = c.req.query('free_app') === 'true';
  if (!question)
    return page(
      c,
      'Chat with us',
      html`<p>Ask away, in a few words of your own.</p>
        ${showForm(isFreeApp)}`,
    );
  const answer = findAnswer(question, isFreeApp ? aboutFreeApp : listed);
  return page(
    c,
    'Chat with us',
    html`<aside class="question"><p>${question}</p></aside>
      ${answer ? showAnswer(c, answer) : html`<p>I don’t know that. Try other words, or write to support@kiv.test.</p>`}
      ${showForm(isFreeApp)}
      <p><a href="/website/help-centre">All we can help with</a></p>`,
  );
});

function showAnswer(c: Context<Everyone>, { id, article, sentence }: Answer) {
  const { title, text } = spellFor(c, { title: article.title, text: sentence });
  return html`<h2>${title}</h2>
    <p>${text}</p>
    <p><a href="${addressOf(id)}">Read more</a></p>
    ${article.isAboutTests && SAFETY}`;
}

/** Long enough to mean something, and without the endings that questions and articles differ by. */
const wordsOf = (text: string) =>
  (text.toLowerCase().match(/\p{L}{3,}/gu) ?? []).map((word) => word.slice(0, 5));

const COMMON = new Set(
  wordsOf(
    'about after again all and any are because been but can did does doesn’t don’t for from get had has have how its kiv may much must need not now off our should that the them then there they this today too want was what when where which who why will with would you your',
  ),
);

/** Whoever says so is never told how to take a test, as their words alone would have it. */
const IS_AT_RISK =
  /pregnan|breast-?feed|co?eliac|gluten|allerg|vegan|diabet|insulin|\bhypo\b|eating disorder|low blood sugar|(?:sugar|glucose) (?:is|was) (?:too )?low|\bsafe to\b|feel (?:\w+ )?(?:ill|unwell|weak)|shaky|dizzy|faint|swell|breathe|\bcan(?:no|['’]?)t (?:eat|fast)\b/i;
const WHO_SHOULD_NOT = '3000007';

interface Answer {
  id: string;
  article: HelpArticle;
  /** The paragraph or step that comes closest. */
  sentence: string;
}

/** The article that shares most with the question; its title counts more than its text. */
function findAnswer(question: string, articles: typeof listed): Answer | undefined {
  const asked = new Set(wordsOf(question).filter((word) => !COMMON.has(word)));
  const countShared = (text: string) => new Set(wordsOf(text)).intersection(asked).size;
  const closest = <Item>(items: readonly Item[], valueOf: (item: Item) => number) =>
    items.reduce((best, item) => (valueOf(item) > valueOf(best) ? item : best));

  const sentencesOf = ({ paragraphs, steps = [] }: HelpArticle) => [...paragraphs, ...steps];
  const likeness = (article: HelpArticle) =>
    2 * countShared(article.title) + countShared(sentencesOf(article).join(' '));
  const isAtRisk = IS_AT_RISK.test(question);
  const [id, article] = closest(isAtRisk ? listed : articles, ([one, its]) =>
    isAtRisk && one === WHO_SHOULD_NOT ? Infinity : likeness(its),
  );
  // One word that an article happens to hold too is no answer to a longer question.
  if (!isAtRisk && (asked.size === 0 || likeness(article) < Math.min(2, asked.size))) return undefined;
  return { id, article, sentence: closest(sentencesOf(article), countShared) };
}
