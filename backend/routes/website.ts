import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import { readTimelinePages } from '~/domain/test-programme/timeline-pages';

import { articles } from '../data/articles.ts';
import { lessonTexts, type LessonText } from '../data/lesson-texts.ts';
import { podcasts } from '../data/podcasts.ts';
import { surveys, type Survey } from '../data/surveys.ts';
import { webPages } from '../data/web-pages.ts';
import { page, showText } from '../page.ts';
import { experiments } from '../records/home-cards/experiments.ts';
import { entryOf, found, type Everyone } from '../request.ts';
import { spellFor } from '../spelling.ts';
import { helpCentre } from './help-centre.ts';

/** Stands for the public website and the stores, which the app opens in a browser. */
export const website = new Hono<Everyone>();

website.get('/learn/app/:slug', (c) => {
  const article = articles.find(({ slug }) => slug === c.req.param('slug'));
  const { title, paragraphs, picture } = found(article, 'article');
  return showText(c, { title, paragraphs, picture: `food/${picture}` });
});

/** Stands for the site that streams whole episodes. */
website.get('/podcasts/:id', (c) => {
  const podcast = spellFor(
    c,
    found(
      podcasts.find(({ id }) => id === c.req.param('id')),
      'podcast',
    ),
  );
  return page(
    c,
    podcast.title,
    html`<video
        controls
        playsinline
        src="/cms/assets/10000/films/podcast-${podcast.id}.mp4"
        style="border-radius: 12px; max-height: 60vh; width: 100%"
      ></video>
      ${podcast.sentences.map((sentence) => html`<p>${sentence}</p>`)}`,
  );
});

/** The tasks, lessons and experiments that open as forms, by the forms' ids. */
const titles = new Map([
  ...readTimelinePages({ cms: '', helpCentre: '' })
    .flat()
    .map(({ typeformId, name }) => [typeformId, name] as const),
  ...experiments.map(({ formId, title }) => [formId, title] as const),
]);

/** Something to read, with a button that says it was read. */
function showLesson(c: Context<Everyone>, title: string, texts: LessonText) {
  const lesson = spellFor(c, { title, ...texts });
  return page(
    c,
    lesson.title,
    html`<p>${lesson.text}</p>
      ${
        lesson.answer &&
        html`<details>
          <summary>See the answer</summary>
          <p>${lesson.answer}</p>
        </details>`
      }
      <form action="/website/form-answered"><button>Done</button></form>`,
    false,
  );
}

/** Asked where no survey stands behind a form. */
const opinion: Survey = {
  title: 'How are we doing?',
  questions: [{ text: 'What do you like, and what should be better?' }],
};

/** Any form of the online form services. Its last page is the only one whose address says that it was answered. */
const showForm = (c: Context<Everyone>) => {
  const id = c.req.param('form') ?? '';
  const title = titles.get(id);
  const lesson = title && lessonTexts.get(title);
  if (lesson) return showLesson(c, title, lesson);
  const survey = spellFor(c, entryOf(surveys, id) ?? { ...opinion, title: title ?? opinion.title });
  const form = html`<form action="/website/form-answered">
    ${survey.questions.map(
      ({ text, choices, isOptional }, place) =>
        html`<label
          >${text} ${isOptional && '(optional)'}
          ${
            choices
              ? html`<select name="${place}" ${!isOptional && 'required'}>
                  <option></option>
                  ${choices.map((choice) => html`<option>${choice}</option>`)}
                </select>`
              : html`<input name="${place}" ${!isOptional && 'required'} />`
          }<small>Please answer this one, too.</small></label
        >`,
    )}
    <button>Send</button>
  </form>`;
  return page(c, survey.title, form);
};
website.get('/typeform/to/:form', showForm);
website.get('/surveymonkey/r/:form', showForm);
website.get('/form-answered', (c) => page(c, 'Thank you!', html`<p>Your answers have arrived.</p>`));

website.route('/', helpCentre);

website.get('/*', (c) => {
  const path = c.req.path.replace('/website', '');
  const [, webPage] = webPages.find(([start]) => (start ? path.startsWith(start) : !path)) ?? [];
  return showText(c, found(webPage, 'page'));
});
