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

test('the plants of earlier weeks can be looked through and opened', async () => {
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

test('whoever has eaten none yet reads why they matter', async () => {
  await openPlants('fiona');
  await screen.findByText(/^Why 30 plants a week/);
});

test('who finds no plants because the service failed is told so, and can ask again', async () => {
  await openPlants('frank', '500');
  await userEvent.click(await screen.findByText('Try again'));
  await screen.findAllByLabelText(/^Plant \d+: /);
  expect(screen.queryByText('Not up to date')).toBeNull();
});
