import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Button } from 'react-native';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { PhotoUploader } from '~/shared/photo-upload/PhotoUploader';
import { selectNotifications } from '~/store/slices/notifications';
import { prepareRecipeToView } from '~/store/slices/recipe-edit';

import { AddPhotoToFavouriteMealScreen } from './AddPhotoToFavouriteMealScreen';

// Replaces the camera with a button. Taking photos is tested in the browser.
jest.mock('~/shared/photo-upload/PhotoUploader', () => ({ PhotoUploader: jest.fn() }));
jest.mocked(PhotoUploader).mockImplementation((props) => {
  const photo = { id: 'photo', url: '/photo-store/photo' };
  const attach = () => void ('onImageUploaded' in props && props.onImageUploaded(photo));
  return <Button title="Take" onPress={attach} />;
});

test('a recipe doesn’t show a photo that wasn’t saved', async () => {
  const { store, control } = await startBackend('rosa');
  const greens = { id: 'greens', number_of_servings: 2, servings: [] };
  store.dispatch(
    prepareRecipeToView(
      await store.dispatch(customRecipesApi.endpoints.addFavouriteRecipe.initiate(greens)).unwrap(),
    ),
  );
  await control({ fault: '500', path: 'custom-recipes', times: 1 });
  await openScreen({
    store,
    name: 'AddPhotoToFavouriteMeal',
    screen: AddPhotoToFavouriteMealScreen,
    params: { mealId: 'greens', mode: 'edit' },
    leadsTo: ['UpdatedCustomRecipeEdit'],
    cameFrom: 'UpdatedCustomRecipeEdit',
  });
  await userEvent.click(screen.getByText('Take'));
  await screen.findByText('UpdatedCustomRecipeEdit');
  await waitFor(() =>
    expect(selectNotifications(store.getState())?.message.body).toBe('Image failed to upload.'),
  );
  expect(store.getState().recipeEdit.recipe.photo).toBeFalsy();
});
