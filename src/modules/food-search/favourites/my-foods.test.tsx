import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { favouritesApi } from '~/services/monolith/favourite-foods';

import { MyFavouriteFoodsScreen } from './MyFavouriteFoodsScreen';

test('favourite foods that can’t be loaded don’t look empty, and a retry shows them', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(favouritesApi.endpoints.setFavouriteFoodById.initiate('green-lentils')).unwrap();
  await control({ fault: '500', path: 'favourites' });
  await openScreen({ store, name: 'MyFavouriteFoods', screen: MyFavouriteFoodsScreen });
  const again = await screen.findByText('Try again');
  expect(screen.queryByText('No foods yet')).toBeNull();

  await control({ fault: 'none' });
  await userEvent.click(again);
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  expect(await screen.findAllByText(/lentils/i)).not.toHaveLength(0);
});
