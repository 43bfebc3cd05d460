import type { Context } from 'hono';

import type { ServerChoice, ServerPage } from '~/services/forms/transform-form';

import type { Form } from '../tables/forms.ts';
import type { Lesson } from '../tables/lessons.ts';
import { pictureAddress } from './picture.ts';

const PICTURE_SIZE = 160;

/**
 * Returns a lesson as a form: some pages to read, then a question. Wrong answers get a reply and another try.
 */
export function lessonForm(c: Context, { id, title, pages, question, choices }: Lesson): Form {
  const reading = pages.map((page, index): ServerPage => ({
    id: `page-${index + 1}`,
    components: [
      ...(page.food
        ? [
            {
              type: 'image',
              remoteURL: pictureAddress(c, `food/${page.food}.webp`),
              width: PICTURE_SIZE,
              height: PICTURE_SIZE,
            },
            { type: 'spacer', size: 24 },
          ]
        : []),
      { type: 'textBlock', title: page.title, body: page.body },
    ],
    cta: { text: 'Next' },
    nextPageId: index + 1 < pages.length ? `page-${index + 2}` : 'question',
  }));
  const asking: ServerPage = {
    id: 'question',
    components: [
      { type: 'textBlock', title: question },
      {
        type: 'singleSelectText',
        questionId: `${id}-question`,
        choices: choices.map(({ text, reply }, index): ServerChoice => ({
          choiceId: String(index + 1),
          text,
          answerText: text,
          validation: reply
            ? { isCorrect: false, message: { title: 'Not quite', body: reply, cta: { text: 'Try again' } } }
            : { isCorrect: true },
        })),
      },
    ],
    cta: { text: 'Finish' },
  };
  return { id, version: 2, title, pages: [...reading, asking] };
}
