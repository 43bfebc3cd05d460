import { useState } from 'react';

import { useAddPhotoToMealMutation } from '~/services/journal/endpoints';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { PhotoUploader } from '~/shared/photo-upload/PhotoUploader';
import { onMealImageUpdated } from '~/store/slices/meal-logging';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { trackPhotoAttached } from './track-photo-attached';

/** Takes a photo for the meal that is being edited, or for one that is in the diary. */
export function AddPhotoToJournalMealScreen() {
  const { dispatch, navigation } = useMealInEdit();
  const { mealId, mode } = useAppRoute<'AddPhotoToJournalMeal'>().params;
  const { showToast } = useMessage();
  const [addPhotoToMeal] = useAddPhotoToMealMutation();
  const [isAttaching, setIsAttaching] = useState(false);

  const attach = async (id: string) => {
    if (!mealId) throw new Error('Missing meal id, we are unable to attach an image to this journal meal');
    setIsAttaching(true);
    const { error } = await addPhotoToMeal({ id: mealId, photo: { id } });
    if (error) showToast(t('info-messages.image-upload-fail'));
  };

  return (
    <PhotoUploader
      isPostProcesssing={isAttaching}
      onImageUploaded={async (photo) => {
        if (mode === 'edit') await attach(photo.id);
        else dispatch(onMealImageUpdated(photo));
        trackPhotoAttached('journal_meal');
        navigation.goBack();
      }}
    />
  );
}
