import type { Context } from 'hono';
import { z } from 'zod';

import { finishedLessons, learnerOf } from '../data/finished-lessons.ts';
import { balanceOf, book } from '../data/ledger.ts';
import { chapters, type Chapter } from '../data/lessons.ts';
import { pictureAddress } from '../records/picture.ts';
import { spellFor } from '../records/spelling.ts';
import { createService, found, readBody, readQuery, refuse } from '../request.ts';
import { daysUntilOpen, finishedIn, isLessonOpen, type Learner } from '../rules/learning.ts';

/** Chapters of short lessons, each with a question at its end. */
export const learningJourneyService = createService();

const progressRecord = (completed: number, total: number) => ({
  status: completed === 0 ? 'NOT_STARTED' : completed < total ? 'IN_PROGRESS' : 'COMPLETED',
  completed,
  total,
});

const contentRecord = (id: string, place: number, title: string) => ({
  id,
  version_id: `${id}-1`,
  version: 1,
  ordinal: place + 1,
  analytics: { content_title: title },
});

const chapterRecord = (c: Context, chapter: Chapter, place: number, learner: Learner) => ({
  ...contentRecord(chapter.id, place, chapter.title),
  access: {
    method: chapter.price > 0 ? 'PURCHASE' : 'FREE',
    unlocked_in: daysUntilOpen(chapter, learner),
    ...(chapter.price > 0 && { purchasable_in: 0, price: chapter.price, currency: 'AVOCADO' }),
  },
  progress: progressRecord(finishedIn(chapter, learner), chapter.lessons.length),
  schema: {
    type: 'COLLECTION',
    title: chapter.title,
    description: chapter.description,
    image: { src: pictureAddress(c, `pre-defined-meals/${chapter.picture}.jpeg`), alt: null },
  },
});

const lessonRecords = (chapter: Chapter, learner: Learner) =>
  chapter.lessons.map(({ id, title }, place) => ({
    ...contentRecord(id, place, title),
    access: { method: 'FREE', unlocked_in: isLessonOpen(chapter, place, learner) ? 0 : null },
    progress: progressRecord(learner.finished.has(id) ? 1 : 0, 1),
    schema: { type: 'QUIZ', title, form_id: id },
  }));

learningJourneyService.get('/public/me/contents', (c) => {
  const { locale, parent_id } = readQuery(
    c,
    z.object({ locale: z.string().default('EN'), parent_id: z.string().optional() }),
  );
  const learner = learnerOf(c.var);
  const contents =
    parent_id === undefined
      ? chapters.map((chapter, place) => chapterRecord(c, chapter, place, learner))
      : lessonRecords(
          found(
            chapters.find(({ id }) => id === parent_id),
            'chapter',
          ),
          learner,
        );
  return c.json(spellFor(locale, { contents }));
});

learningJourneyService.post('/public/me/contents/complete', async (c) => {
  const { content_id: lessonId } = await readBody(
    c,
    z.object({ content_id: z.string(), version_id: z.string() }),
  );
  const chapter = found(
    chapters.find(({ lessons }) => lessons.some(({ id }) => id === lessonId)),
    'lesson',
  );
  const place = chapter.lessons.findIndex(({ id }) => id === lessonId);
  if (!isLessonOpen(chapter, place, learnerOf(c.var))) return refuse(409, 'This lesson is not open yet.');
  const { database, member } = c.var;
  finishedLessons(database).save({ id: `${member.id}-${lessonId}`, username: member.id, lessonId });
  return c.json({});
});

learningJourneyService.post('/public/me/contents/purchase', (c) => {
  const { contentLinkId } = readQuery(c, z.object({ contentLinkId: z.string() }));
  const chapter = found(
    chapters.find(({ id }) => id === contentLinkId),
    'chapter',
  );
  // Nobody pays for what is open, be it by a second tap.
  if (daysUntilOpen(chapter, learnerOf(c.var)) === 0) return c.json({});
  const { database, clock, member } = c.var;
  if (balanceOf(database, member.id, 'AVOCADO') < chapter.price)
    return refuse(402, 'There are too few avocados.');
  book(database, {
    username: member.id,
    at: clock.now().toISOString(),
    currency: 'AVOCADO',
    amount: -chapter.price,
    reason: 'learning',
    subject: chapter.id,
  });
  return c.json({});
});
