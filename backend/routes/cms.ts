import { serveStatic } from '@hono/node-server/serve-static';
import { buildSchema, graphql } from 'graphql';
import type { Context } from 'hono';
import { z } from 'zod';

import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { readTimelinePages } from '~/domain/test-programme/timeline-pages';
import type { ActionPoints, StoryVideoRecord } from '~/services/cms-content/endpoints';

import { found, refuse } from '../refusals.ts';
import { createService, readBody, type Everyone } from '../request.ts';
import { cuesOf, lengthOf, writeSubtitles } from '../rules/subtitles.ts';
import { spellFor } from '../spelling.ts';
import { actionPoints } from '../tables/diet-measures.ts';
import { storyVideos } from '../tables/story-videos.ts';

/** Replaces the hosted content system: its GraphQL interface, and the files that its records link to. */
export const cms = createService<Everyone>();

const READ_KEY = 'local-cms-key';

const schema = buildSchema(`
  scalar IntType
  scalar ItemId

  type Query {
    allTimelineContents(first: IntType, skip: IntType): [TimelineContentRecord!]!
    allStoryVideoContents(first: IntType, skip: IntType): [StoryVideoContentRecord!]!
    insightsAndAdvice(filter: ById): InsightsAndAdviceRecord
  }

  input ById { id: EqualTo }
  input EqualTo { eq: ItemId }

  type FileField { url: String! }
  type EventTypeRecord { key: String! }

  type TimelineContentRecord {
    id: ItemId!
    name: String!
    contentType: String!
    typeDescriptor: String
    eventType: EventTypeRecord!
    icon: FileField!
    completedTitle: String
    url: String
    typeformId: String
    priority: Int
  }

  type StoryVideoContentRecord {
    id: ItemId!
    name: String!
    subtitles: FileField
    video: VideoFileField!
  }
  type VideoFileField { video: Video! }
  type Video { duration: Int!, streamingUrl: String! }

  type InsightsAndAdviceRecord { title: String!, actions: [String!]! }
`);

const MOST_RECORDS = 100;

interface Page {
  first?: unknown;
  skip?: unknown;
}

const pageOf = <T>(records: readonly T[], { first, skip }: Page): T[] => {
  const start = Math.max(Number(skip) || 0, 0);
  return records.slice(start, start + Math.min(Number(first) || MOST_RECORDS, MOST_RECORDS));
};

/** Help articles that explain a task, by the task's event type. The task opens the article. */
const pages: Readonly<Record<string, string>> = {
  SETUP_FREEZE_MEALS: '2000203-freeze-your-muffins',
  DEFROST_MEAL: '2000204-defrost-your-muffins',
};

/**
 * Titles for completed tasks, and a priority for taking the stool sample, so that it isn't listed after
 * returning it.
 */
const changes: Readonly<Record<string, Partial<TimelineContentItem>>> = {
  COMPLETE_HEALTH_ASSESSMENT: { completedTitle: 'Health assessment completed' },
  COMPLETE_ADVANCED_HEALTH_ASSESSMENT: { completedTitle: 'Advanced health assessment completed' },
  RETEST_CURRENT_DIET_SURVEY: { completedTitle: 'Diet assessment completed' },
  RETEST_HEALTH_ASSESSMENT_SURVEY: { completedTitle: 'Health assessment updated' },
  RETEST_LOG_YOUR_MEALS: { completedTitle: 'Logging started' },
  SETUP_GLUCOSE_MONITOR: { completedTitle: 'Blood sugar sensor applied' },
  SETUP_STOOL_SAMPLE: { priority: 21 },
};

function asPage(item: TimelineContentItem, helpCentre: string): TimelineContentItem {
  const page = pages[item.eventType.key];
  return page ? { ...item, contentType: 'page', url: `${helpCentre}/en/articles/${page}` } : item;
}

/** Tasks for the research blood test. */
const researchTasks = (cms: string): TimelineContentItem[] =>
  [
    {
      key: 'FAST_BEFORE_BLOOD_TEST_RESEARCH',
      name: 'Fast before your blood test',
      when: 'From this evening',
      done: 'Fasted before your blood test',
      picture: 'fast',
    },
    {
      key: 'DO_BLOOD_TEST_RESEARCH',
      name: 'Do your blood test',
      when: 'Before breakfast',
      done: 'Blood test done',
      picture: 'research-blood-test',
    },
  ].map(({ key, name, when, done, picture }, place): TimelineContentItem => ({
    id: String(20_000_901 + place),
    name,
    contentType: 'task',
    typeDescriptor: `Efficacy research · ${when}`,
    eventType: { key },
    icon: { url: `${cms}/assets/tasks/${picture}.webp` },
    completedTitle: done,
    // Tasks with lower numbers are listed first. This blood test has to be done before breakfast.
    priority: 10,
  }));

const recordsFor = (c: Context) => {
  const addressOf = (path: string) => new URL(path, c.req.url).href;
  return {
    allTimelineContents: (page: Page): TimelineContentItem[] => {
      const hosts = { cms: addressOf('/cms'), helpCentre: addressOf('/website/help-centre') };
      const items = [...readTimelinePages(hosts).flat(), ...researchTasks(hosts.cms)];
      return pageOf(items, page).map((item) => ({
        ...asPage(item, hosts.helpCentre),
        ...changes[item.eventType.key],
      }));
    },
    allStoryVideoContents: (page: Page) =>
      pageOf(storyVideos, page).map(({ name, sentences }): StoryVideoRecord => ({
        id: name,
        name,
        subtitles: { url: addressOf(`/cms/assets/10000/subtitles/${name}.srt`) },
        video: {
          video: {
            duration: Math.round(lengthOf(sentences)),
            streamingUrl: addressOf(`/cms/assets/10000/films/${name}.mp4`),
          },
        },
      })),
    insightsAndAdvice: ({ filter }: { filter?: { id?: { eq?: unknown } } }): ActionPoints | null =>
      Object.entries(actionPoints).find(([id]) => id === filter?.id?.eq)?.[1] ?? null,
  };
};

const request = z.object({
  query: z.string().max(10_000),
  variables: z.record(z.string(), z.unknown()).nullish(),
});

cms.on('POST', ['/', '/environments/stage'], async (c) => {
  if (c.req.header('authorization') !== `Bearer ${READ_KEY}`) return refuse(401, 'The read key is wrong.');
  const { query: source, variables: variableValues } = await readBody(c, request);
  return c.json(spellFor(c, await graphql({ schema, source, variableValues, rootValue: recordsFor(c) })));
});

cms.get('/assets/10000/subtitles/:file{[\\w-]+\\.srt}', (c) => {
  const name = c.req.param('file').replace(/\.srt$/, '');
  const film = storyVideos.find((one) => one.name === name);
  return c.text(writeSubtitles(spellFor(c, cuesOf(found(film, 'film').sentences))));
});

const cached = (_path: string, c: Context) => c.header('Cache-Control', 'public, max-age=86400');

cms.on(
  'GET',
  '/assets/10000/films/:file{[\\w-]+\\.mp4}',
  serveStatic({
    root: 'assets/films',
    rewriteRequestPath: (path) => path.split('/').at(-1) ?? '',
    onFound: cached,
  }),
);

cms.on(
  'GET',
  '/assets/:folder{[\\w-]+}/:file{[\\w-]+\\.(png|webp|jpe?g)}',
  serveStatic({
    root: 'assets/images/cms',
    rewriteRequestPath: (path) => path.split('/').slice(-2).join('/'),
    onFound: cached,
  }),
);
