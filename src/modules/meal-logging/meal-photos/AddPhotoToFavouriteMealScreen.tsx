import { useState } from 'react';

import { usePatchCustomRecipeMutation } from '~/services/monolith/custom-recipes';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { PhotoUploader } from '~/shared/photo-upload/PhotoUploader';
import { updateRecipeImage } from '~/store/slices/recipe-edit';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { trackPhotoAttached } from './track-photo-attached';

/**
 * Takes a photo for the recipe that is being edited. If the recipe is already saved, the photo is saved at
 * once.
 */
export function AddPhotoToFavouriteMealScreen() {
  const { dispatch, navigation } = useRecipeInEdit();
  const { mealId, mode } = useAppRoute<'AddPhotoToFavouriteMeal'>().params;
  const [patchRecipe] = usePatchCustomRecipeMutation();
  const { showToast } = useMessage();
  const [isAttaching, setIsAttaching] = useState(false);

  return (
    <PhotoUploader
      isPostProcesssing={isAttaching}
      onImageUploaded={async (photo) => {
        if (mode === 'edit' && !mealId) {
          throw new Error('Missing recipe id, we are unable to attach an image to this custom meal');
        }
        setIsAttaching(true);
        const { error } = mode === 'edit' && mealId ? await patchRecipe({ id: mealId, photo }) : {};
        if (error) showToast(t('info-messages.image-upload-fail'));
        else {
          dispatch(updateRecipeImage(photo));
          trackPhotoAttached('favourite_meal');
        }
        navigation.goBack();
      }}
    />
  );
}
