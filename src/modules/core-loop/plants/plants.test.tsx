import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { PlantsCounterScreen } from './PlantsCounterScreen';

async function openPlants(username: string, fault = 'none') {
  const { store, control } = await startBackend(username);
  await control({ fault, path: 'plant-diversity', times: 1 });
  const leadsTo = ['FreemiumFoodDetails'] as const;
  await openScreen({ store, name: 'PlantsCounter', screen: PlantsCounterScreen, leadsTo: [...leadsTo] });
}

test('members can browse the plants of earlier weeks and open them', async () => {
  await openPlants('frank');
  await screen.findByText('This week');
  const next = screen.getByLabelText('Next week');
  expect(next.getAttribute('aria-disabled')).toBe('true');

  await userEvent.click(screen.getByLabelText('Previous week'));
  const plants = await screen.findAllByLabelText(/^Plant \d+: /);
  screen.getByLabelText(`Plant diversity: ${plants.length} out of 30 different plants.`);
  expect(screen.queryByText('This week')).toBeNull();
  await userEvent.click(plants[0]!);
  await screen.findByText('FreemiumFoodDetails');
});

test('a member who hasn’t eaten any plants yet reads why they matter', async () => {
  await openPlants('fiona');
  await screen.findByText(/^Why 30 plants a week/);
});

test('if the plants can’t be loaded, the screen says so, and the member can try again', async () => {
  await openPlants('frank', '500');
  await userEvent.click(await screen.findByText('Try again'));
  await screen.findAllByLabelText(/^Plant \d+: /);
  expect(screen.queryByText('Not up to date')).toBeNull();
});
