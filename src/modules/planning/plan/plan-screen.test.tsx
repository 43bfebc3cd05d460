import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { closeDialog, useOpenDialog } from '~/platform/dialogs';
import { planningEndpoints } from '~/services/planning/endpoints';
import { selectNotifications } from '~/store/slices/notifications';
import { createStore } from '~/store/store';
import { getPlanStartDate } from '~/utils/weeks';

import { PlanningPlanScreen } from './PlanningPlanScreen';

const week = { startDate: getPlanStartDate() };
const { addRecipeToPlan, generateNewPlan, getPlanByStartDate, removeRecipeFromPlan } =
  planningEndpoints.endpoints;

/** Shows the buttons of the open action sheet, which the app's root normally does. */
function Sheet() {
  const dialog = useOpenDialog();
  return dialog?.buttons.map(({ text, onPress }) => (
    <button
      key={text}
      onClick={() => {
        closeDialog(dialog.id);
        onPress?.();
      }}
    >
      {text}
    </button>
  ));
}

const Screen = () => (
  <>
    <PlanningPlanScreen />
    <Sheet />
  </>
);

async function start(recipes: string[], params?: object) {
  const { store, control } = await startBackend('rosa');
  const { id: planId } = await store.dispatch(generateNewPlan.initiate(week)).unwrap();
  for (const recipeId of recipes) {
    const entry = { planId, ...week, recipeId, category: 'DINNER' } as const;
    await store.dispatch(addRecipeToPlan.initiate(entry)).unwrap();
  }
  // Clears the cache, as if the plan had been made on another phone.
  store.dispatch(planningEndpoints.util.resetApiState());
  const read = getPlanByStartDate.initiate(week, { forceRefetch: true });
  return {
    store,
    control,
    open: () => openScreen({ store, name: 'Plan', screen: Screen, params, leadsTo: ['NewPlanLoading'] }),
    toast: () => selectNotifications(store.getState())?.message.body,
    planned: async () => (await act(() => store.dispatch(read).unwrap()))?.planned_recipes ?? [],
  };
}

/** Finds elements beside the servings of the top recipe, which is the one that was added last. */
const servings = () => within(screen.getAllByLabelText(/^Increase/)[0]!.parentElement!);

test('servings of two recipes can change at the same time, and a failed change goes back to the saved number', async () => {
  const { open, control, planned, toast } = await start(['three-bean-chilli', 'red-cabbage-slaw']);
  await open();
  await screen.findByText('2 recipes');
  const [first, second] = screen.getAllByLabelText(/^Increase/);
  await userEvent.click(first!);
  await userEvent.click(second!);
  await userEvent.click(first!);
  await servings().findByText('3');
  await waitFor(async () => expect((await planned()).map((one) => one.quantity_planned)).toEqual([2, 3]));
  await servings().findByText('3');

  await control({ fault: '500', path: '/plans/' });
  act(() => screen.getAllByLabelText(/^Increase/)[0]!.click());
  await servings().findByText('4');
  await waitFor(() => expect(toast()).toBe('Sorry, something went wrong'));
  await servings().findByText('3');
});

test('servings continue from the last press, even if the plan is loaded again in between', async () => {
  const { open, planned } = await start(['three-bean-chilli']);
  await open();
  const more = await screen.findByLabelText(/^Increase/);
  act(() => more.click());
  act(() => more.click());
  expect(await planned()).toMatchObject([{ quantity_planned: 1 }]);
  act(() => more.click());
  await waitFor(async () => expect(await planned()).toMatchObject([{ quantity_planned: 4 }]));
});

test('a recipe leaves the plan only after the member has confirmed it and the service has removed it', async () => {
  const { open, control, planned, toast } = await start(['three-bean-chilli']);
  await open();
  await screen.findByText('Three-bean chilli');
  await control({ fault: '500', path: '/plans/' });
  await userEvent.click(screen.getByLabelText('Decrease: Three-bean chilli'));
  await userEvent.click(await screen.findByText('Remove'));
  await waitFor(() => expect(toast()).toBe('Sorry, something went wrong'));
  await screen.findByText('Three-bean chilli');

  await control({ fault: 'none' });
  await userEvent.click(screen.getByLabelText('Remove recipe: Three-bean chilli'));
  await userEvent.click(await screen.findByText('Remove'));
  await waitFor(() => expect(toast()).toBe('Recipe removed from your plan'));
  expect(await planned()).toEqual([]);
  await screen.findByText('Your plan is empty');
});

test('a recipe that was removed on another phone also disappears here, whichever button is pressed', async () => {
  const { open, planned, toast } = await start(['three-bean-chilli', 'red-cabbage-slaw']);
  const [chilli, slaw] = (await planned()).map((one) => one.planned_recipe_id!);
  await open();
  await screen.findByText('2 recipes');
  const plan = { planId: 'any', ...week };
  for (const plannedRecipeId of [chilli!, slaw!])
    await createStore()
      .dispatch(removeRecipeFromPlan.initiate({ ...plan, plannedRecipeId }))
      .unwrap();

  await userEvent.click(screen.getByLabelText('Remove recipe: Three-bean chilli'));
  await userEvent.click(await screen.findByText('Remove'));
  await waitFor(() => expect(toast()).toBe('Recipe removed from your plan'));
  await userEvent.click(screen.getByLabelText('Increase: Red cabbage slaw'));
  await screen.findByText('Your plan is empty');
});

test('a carried recipe is added once, and a week that can’t be loaded doesn’t look unplanned', async () => {
  const recipeToAdd = { id: 'red-cabbage-slaw', planCategory: 'LUNCH', option: 'recipe-details' };
  const { open, control, planned } = await start([], { recipeToAdd });
  await control({ fault: '500', path: '/plans' });
  await open();
  await userEvent.click(await screen.findByLabelText('Next week'));
  await screen.findByText('We couldn’t load your plan');
  await control({ fault: 'none' });
  await control({ fault: '500', path: '/plans/latest' });
  await userEvent.click(screen.getByText('Retry'));
  // The latest plan couldn't be loaded, so the screen doesn't know whether there is one to repeat.
  const tryAgain = await screen.findByText('Try again');
  await control({ fault: 'none' });
  await userEvent.click(tryAgain);
  await screen.findByText('cooking');
  await userEvent.click(screen.getByLabelText('Previous week'));
  await waitFor(async () => expect(await planned()).toMatchObject([{ category: 'LUNCH' }]));
});

test('a recipe that was chosen for this week isn’t added to next week’s plan', async () => {
  const recipeToAdd = { id: 'red-cabbage-slaw', planCategory: 'LUNCH', option: 'recipe-details' };
  const { store, open, planned } = await start([], { recipeToAdd, weekOffset: 1 });
  const nextWeek = { startDate: getPlanStartDate(1) };
  await store.dispatch(generateNewPlan.initiate(nextWeek)).unwrap();
  await open();
  await screen.findByText('Your plan is empty');
  await userEvent.click(screen.getByLabelText('Previous week'));
  await waitFor(async () => expect(await planned()).toMatchObject([{ category: 'LUNCH' }]));
  const next = getPlanByStartDate.initiate(nextWeek, { forceRefetch: true });
  expect((await act(() => store.dispatch(next).unwrap()))?.planned_recipes).toEqual([]);
});

test('after the recipe sheet closes, the keyboard focus returns to the button that opened it', async () => {
  const { open } = await start(['three-bean-chilli']);
  await open();
  const [opener] = await screen.findAllByLabelText('Add recipe');
  await userEvent.click(opener!);
  await screen.findByRole('dialog', { name: 'Add a dinner' });
  await userEvent.keyboard('{Escape}');
  expect(document.activeElement).toBe(opener);
});
