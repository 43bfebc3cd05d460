import { z } from 'zod';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { companionTabEndpoints } from '~/services/companion-tab/endpoints';

import type { AnswerTo } from '../answers.ts';
import { hiddenComponents } from '../kept/hidden-components.ts';
import { todayOf } from '../kept/member-days.ts';
import { participantEvents } from '../kept/participant-events.ts';
import { settings } from '../kept/settings.ts';
import { ownTestingCycles } from '../kept/testing-cycles.ts';
import { homeCard, isEmptyRail, type CardContext } from '../records/home-cards/index.ts';
import { programCardNames } from '../records/home-cards/programs.ts';
import { createService, readBody, type MembersOnly } from '../request.ts';
import { canExperiment } from '../rules/test-programme/study.ts';
import type { TestingCycle } from '../rules/test-programme/testing-cycles.ts';

type Own = MembersOnly['Variables'];

/** Chooses what the Classic home tab shows. */
export const companionTabService = createService();

companionTabService.get('/public/tab', (c): AnswerTo<typeof companionTabEndpoints, 'getTab'> => {
  const { database, member } = c.var;
  const hidden = new Set(
    hiddenComponents(database)
      .all({ username: member.id })
      .map(({ name }) => name),
  );
  const ordered = settings(database).get('home-cards')?.value.split(',');
  const wanted = ordered ?? chooseCards(c).filter((name) => !hidden.has(name));
  return c.json({ components: wanted.map((name) => homeCard(c, name)).filter((card) => !isEmptyRail(card)) });
});

function chooseCards(c: CardContext): string[] {
  const { study } = c.var.member;
  const testingCycles = ownTestingCycles(c.var);
  const readyResults = findReadyResults(c.var, testingCycles[0]);
  if (readyResults) return [readyResults];
  if (!testingCycles[0]?.bloodResultsDay) {
    const hasSensorOn =
      study &&
      canExperiment(study, todayOf(c.var)) &&
      hasDone(c.var, ParticipantEventKey.TaskApplyBloodSugarSensor) &&
      !hasDone(c.var, ParticipantEventKey.TaskRemoveBloodSugarSensor);
    const experiments = hasSensorOn ? ['BLOOD_SUGAR_EXPERIMENTS'] : [];
    return ['TASK', 'LESSONS', ...experiments, 'ACADEMY_ARTICLES', 'KIV_PODCASTS'];
  }
  return [
    'DAY_SCORE',
    ...(testingCycles.length > 1 ? ['RETESTING_KIT_IN_TRANSIT'] : []),
    ...programCardNames(c),
    'TASK',
    'LESSONS',
    'PERSONALISED_RECIPES',
    'RECIPE_VIDEOS',
    ...(testingCycles.some(({ gutResultsDay }) => gutResultsDay)
      ? ['HIGH_GUT_BOOSTER_RECIPES']
      : ['HIGH_FIBER_RECIPES']),
    'BREAKFAST_RECIPES',
    'HIGH_PROTEIN_RECIPES',
    'KIV_PODCASTS',
    'ACADEMY_ARTICLES',
    'COMMUNITY_GROUPS_BANNER',
    'REFER_FRIENDS',
    'PLENTA_BANNER',
  ];
}

const hasDone = ({ database, member }: Own, event_type: string) =>
  participantEvents(database).first({ username: member.id, event_type }) !== undefined;

/**
 * Returns the card for results that have arrived, but that the member hasn’t opened yet. The home tab then
 * shows only this card.
 */
function findReadyResults(own: Own, firstTest: TestingCycle | undefined): string | undefined {
  if (!firstTest || hasDone(own, ParticipantEventKey.TaskViewYourResults)) return undefined;
  const { bloodResultsDay, gutResultsDay } = firstTest;
  // After a late blood test, the gut results may be here as well. The card then announces both.
  if (bloodResultsDay && !hasDone(own, ParticipantEventKey.ViewYourMetabolicResults))
    return gutResultsDay ? 'RESULTS_READY' : 'METABOLIC_RESULTS_READY';
  return gutResultsDay && !hasDone(own, ParticipantEventKey.ViewYourMicrobiomeResults)
    ? 'MICROBIOME_RESULTS_READY'
    : undefined;
}

companionTabService.post(
  '/public/hidden-components/hide-if-exists',
  async (c): Promise<AnswerTo<typeof companionTabEndpoints, 'hideIfExists'>> => {
    const { component_name: name } = await readBody(
      c,
      z.object({ component_name: z.string().min(1).max(100) }),
    );
    const { database, member } = c.var;
    hiddenComponents(database).save({ id: `${member.id}-${name}`, username: member.id, name });
    return c.json({});
  },
);
