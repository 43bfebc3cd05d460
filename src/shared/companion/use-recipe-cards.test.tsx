import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { planningEndpoints } from '~/services/planning/endpoints';
import { getPlanStartDate } from '~/utils/weeks';

import { useCardState, useRecipeCards } from './use-recipe-cards';

const recipe = { id: 'three-bean-chilli' };
const { addRecipeToPlan, generateNewPlan, getPlanByStartDate } = planningEndpoints.endpoints;

function Rail() {
  const { cards, planSheet } = useRecipeCards('companion');
  const { isPlanned } = useCardState(recipe, cards);
  return (
    <>
      {isPlanned ? <button onClick={() => cards.removeFromPlan({ recipe })}>Remove</button> : null}
      {planSheet}
    </>
  );
}

test('the first press on a card takes its recipe out of next week’s plan', async () => {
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
