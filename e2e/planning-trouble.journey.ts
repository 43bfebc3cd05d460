import { test } from 'node:test';

import { getPlanStartDate } from '~/utils/weeks';

import { leaveAndReturn } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';
import { openPlanner } from './support/planner.ts';

test('failed changes to a plan aren’t shown as saved, and no plan is created twice', async (t) => {
  const { page, control, cutServices, restoreServices, ...planner } = await openPlanner(t);
  const { restart, open, button, text, plan, keeps } = planner;
  const kept = ['1 × Three-bean chilli, DINNER'];
  await plan(['three-bean-chilli']);
  const refused = async (path: string, change: () => Promise<unknown>) => {
    await control({ fault: '500', path });
    await change();
    await waitForMessage(page, 'Sorry, something went wrong');
    await control({ fault: 'none' });
    await keeps(kept);
  };

  await cutServices();
  await restart();
  await open('PlanLanding');
  await text('We couldn’t load your plan').waitFor();
  await restoreServices();
  await leaveAndReturn(page);
  await button('Got it').click();
  const chilli = text('Three-bean chili');

  await refused('/recipes/quantity/', () => page.getByLabel('Increase').click());
  await refused('/public/plans/recipes/', async () => {
    await page.getByLabel('Decrease').click();
    await button('Remove').click();
  });
  await chilli.waitFor();
  await page.getByLabel('Add recipe').first().click();
  await refused('/public/plans/*/recipes', () => page.getByLabel('Add to plan').first().click());
  await page.getByLabel('Close').last().click();

  await button('Next week').click();
  await button('Repeat this week’s plan').waitFor();
  await control({ fault: 'lost-answer', path: '/public/plans' });
  await button('Repeat this week’s plan').click();
  await button('Retry').waitFor();
  await control({ fault: 'none' });
  await button('Retry').click();
  await text('Your plan is ready').waitFor();
  await keeps(kept, getPlanStartDate(1));
  await keeps(kept);
});
