import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { planningEndpoints } from '~/services/planning/endpoints';
import { getPlanStartDate } from '~/utils/weeks';

import { CompanionRecipeListItem } from './CompanionRecipeListItem';
import { useCardState, useRecipeCards } from './use-recipe-cards';

const recipe = { id: 'three-bean-chilli' };
const anotherDinner = { id: 'mushroom-ramen-with-tofu' };
/** The member's copy of a recipe. The copy itself doesn't say which meal it is for. */
const ownBreakfast = { id: 'own', cloned_from_reference_recipe_id: 'overnight-oats-with-berries' };
const { addRecipeToPlan, generateNewPlan, getPlanByStartDate } = planningEndpoints.endpoints;

function Rail() {
  const { cards, planSheet } = useRecipeCards('companion');
  const { isPlanned } = useCardState(recipe, cards);
  return (
    <>
      {isPlanned ? <button onClick={() => cards.removeFromPlan({ recipe })}>Remove</button> : null}
      <button onClick={() => cards.addToPlan({ recipe })}>Plan</button>
      <button onClick={() => cards.addToPlan({ recipe: anotherDinner })}>Plan another</button>
      <button onClick={() => cards.addToPlan({ recipe: ownBreakfast })}>Plan own</button>
      {planSheet}
    </>
  );
}

test('the first press on a card removes its recipe from next week’s plan', async () => {
  const { store } = await startBackend('rosa');
  const week = { startDate: getPlanStartDate(1) };
  const { id: planId } = await store.dispatch(generateNewPlan.initiate(week)).unwrap();
  const dinner = { planId, ...week, recipeId: recipe.id, category: 'DINNER' } as const;
  await store.dispatch(addRecipeToPlan.initiate(dinner)).unwrap();
  await openScreen({ store, name: 'HomeTabs', screen: Rail });

  await userEvent.click(await screen.findByText('Remove'));
  await waitFor(() => expect(screen.queryByText('Remove')).toBeNull());
  const read = getPlanByStartDate.initiate(week, { forceRefetch: true });
  expect((await act(() => store.dispatch(read).unwrap()))?.planned_recipes).toEqual([]);
});

test('a slow response for one recipe leaves the sheet of the next one open, with its own meal', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(generateNewPlan.initiate({ startDate: getPlanStartDate(1) })).unwrap();
  await openScreen({ store, name: 'HomeTabs', screen: Rail });
  await userEvent.click(screen.getByText('Plan'));
  await userEvent.click(await screen.findByRole('radio', { name: 'Breakfast' }));
  await control({ fault: 'slow', path: '/plans/', times: 1 });
  await userEvent.click(screen.getByText('Add to plan'));
  await userEvent.click(screen.getByLabelText('Close'));

  await userEvent.click(screen.getByText('Plan another'));
  const dinner = await screen.findByRole('radio', { name: 'Dinner' });
  expect(dinner.getAttribute('aria-checked')).toBe('true');
  const toast = () => store.getState().notifications.notification?.message.body;
  await waitFor(() => expect(toast()).toMatch(/next week/));
  // Longer than a sheet takes to close.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  screen.getByText('Add to plan');
});

test('the meal that the member has chosen stays when the suggested meal arrives later', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(generateNewPlan.initiate({ startDate: getPlanStartDate(1) })).unwrap();
  await openScreen({ store, name: 'HomeTabs', screen: Rail });
  const { fetch } = globalThis;
  const { promise: isDue, resolve: answer } = Promise.withResolvers<void>();
  const held = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (new Request(...request).url.includes(ownBreakfast.cloned_from_reference_recipe_id)) await isDue;
    return fetch(...request);
  });
  await userEvent.click(screen.getByText('Plan own'));
  const lunch = await screen.findByRole('radio', { name: 'Lunch' });
  await userEvent.click(lunch);
  answer();
  await act(() => Promise.allSettled(held.mock.results.map(({ value }) => value)));
  expect(lunch.getAttribute('aria-checked')).toBe('true');
});

test('a heart changes at once, even if the member’s recipes are still loading', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: 'slow', path: '/custom-recipes/list-all' });
  const Card = () => {
    const { cards } = useRecipeCards('companion');
    return (
      <CompanionRecipeListItem
        recipe={{ ...recipe, name: 'Chilli' }}
        cards={cards}
        onPress={() => undefined}
      />
    );
  };
  await openScreen({ store, name: 'HomeTabs', screen: Card });
  await userEvent.click(screen.getByLabelText('Add Chilli to my recipes'));
  screen.getByLabelText('Remove Chilli from my recipes');
  const toast = () => store.getState().notifications.notification?.message.body;
  await waitFor(() => expect(toast()).toBe('Added to my recipes'));
  screen.getByLabelText('Remove Chilli from my recipes');
});
