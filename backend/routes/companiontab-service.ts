import type { Context } from 'hono';
import { z } from 'zod';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { articles } from '../data/articles.ts';
import { hiddenComponents } from '../data/hidden-components.ts';
import { participantEvents } from '../data/participant-events.ts';
import { ownTestingCycles } from '../data/testing-cycles.ts';
import { programCards, recipeCards, type HomeCard } from '../records/home-cards.ts';
import { pictureAddress } from '../records/picture.ts';
import { createService, readBody, type MembersOnly } from '../request.ts';
import { dayOf } from '../rules/days.ts';
import { resultsDayOf, wearsSensor } from '../rules/study.ts';

/** Chooses what the Classic home tab shows. */
export const companionTabService = createService();

companionTabService.get('/public/tab', (c) => {
  const { database, clock, member } = c.var;
  const hidden = new Set(
    hiddenComponents(database)
      .all({ username: member.id })
      .map(({ name }) => name),
  );
  const components = componentsFor(c, dayOf(clock.now(), 'UTC'));
  return c.json({ components: components.filter(({ name }) => !hidden.has(name)) });
});

function componentsFor(c: Context<MembersOnly>, today: string): HomeCard[] {
  const { study } = c.var.member;
  const readyResults = findReadyResults(c.var);
  if (readyResults) return [{ name: readyResults }];
  const reading = {
    name: 'ACADEMY_ARTICLES',
    payload: { articles: articles.map((one) => articleRecord(c, one)) },
  };
  if (resultsDayOf(study, today)) {
    const banners = ['COMMUNITY_GROUPS_BANNER', 'REFER_FRIENDS', 'PLENTA_BANNER'].map((name) => ({ name }));
    const first = [{ name: 'DAY_SCORE' }, ...programCards(c), { name: 'TASK' }, { name: 'LESSONS' }];
    return [...first, ...recipeCards(c), reading, ...banners];
  }
  const experiments = study && wearsSensor(study, today) ? [experimentsFor(c)] : [];
  return [{ name: 'TASK' }, { name: 'LESSONS' }, ...experiments, reading];
}

/** Results that are there, and that the member hasn’t unlocked yet: they have the tab to themselves. */
function findReadyResults(own: MembersOnly['Variables']): string | undefined {
  const { database, member } = own;
  const hasDone = (event: string) =>
    participantEvents(database)
      .all({ username: member.id })
      .some(({ event_type }) => event_type === event);
  const [firstTest] = ownTestingCycles(own);
  if (!firstTest?.bloodResultsDay || hasDone(ParticipantEventKey.TaskViewYourResults)) return undefined;
  const isBloodReady = !hasDone(ParticipantEventKey.ViewYourMetabolicResults);
  const isGutReady = firstTest.gutResultsDay && !hasDone(ParticipantEventKey.ViewYourMicrobiomeResults);
  if (isBloodReady) return isGutReady ? 'RESULTS_READY' : 'METABOLIC_RESULTS_READY';
  return isGutReady ? 'MICROBIOME_RESULTS_READY' : undefined;
}

const articleRecord = (c: Context, { slug, title, abstract, picture, tags }: (typeof articles)[number]) => ({
  id: slug,
  slug,
  title,
  abstract,
  tags,
  imageUrl: pictureAddress(c, `food/${picture}.webp`),
  articleUrl: new URL(`/website/learn/app/${slug}`, c.req.url).href,
});

/** Small trials in which the member watches their sensor. */
function experimentsFor(c: Context): HomeCard {
  const experiments = [
    {
      event: ParticipantEventKey.BloodSugarExperimentFoodCombos,
      title: 'Combine your foods',
      food: 'peanut-butter',
    },
    {
      event: ParticipantEventKey.BloodSugarExperimentSimpleSwaps,
      title: 'Make a simple swap',
      food: 'bread',
    },
    {
      event: ParticipantEventKey.BloodSugarExperimentMealTiming,
      title: 'Eat at another time',
      food: 'porridge',
    },
    {
      event: ParticipantEventKey.BloodSugarExperimentPhysicalActivity,
      title: 'Move after a meal',
      food: 'banana',
    },
    {
      event: ParticipantEventKey.BloodSugarExperimentFoodSequencing,
      title: 'Vegetables first',
      food: 'broccoli',
    },
    {
      event: ParticipantEventKey.BloodSugarExperimentFoodFormats,
      title: 'Whole or blended',
      food: 'smoothie',
    },
  ];
  return {
    name: 'BLOOD_SUGAR_EXPERIMENTS',
    payload: {
      structured_content: experiments.map(({ event, title, food }) => ({
        id: event,
        title,
        icon_url: pictureAddress(c, `food/${food}.webp`),
        typeform_id: event.toLowerCase().replaceAll('_', '-'),
        participant_event: event,
      })),
    },
  };
}

companionTabService.post('/public/hidden-components/hide-if-exists', async (c) => {
  const { component_name: name } = await readBody(
    c,
    z.object({ component_name: z.string().min(1).max(100) }),
  );
  const { database, member } = c.var;
  hiddenComponents(database).save({ id: `${member.id}-${name}`, username: member.id, name });
  return c.json({});
});
