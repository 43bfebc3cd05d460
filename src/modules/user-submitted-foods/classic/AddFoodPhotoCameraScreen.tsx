import { analyticsService } from '~/analytics/classic/analytics-service';
import { PhotoUploader } from '~/shared/photo-upload/PhotoUploader';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

import { packPhotoSaved } from '../pack-photos';

const pageAfter = { barcode: 1, back: 2, ingredients: 3, front: 4 } as const;

/** A camera for one of the photos of a food's pack. */
export function AddFoodPhotoCameraScreen() {
  const navigation = useSearchNavigation();
  const dispatch = useAppDispatch();
  const { photoType } = useAppRoute<'AddFoodPhotoCamera'>().params;
  const instructions = t(`add-food-to-database.steps.${photoType}.photo-instructions`);
  return (
    <PhotoUploader
      title={instructions}
      titleAfter={instructions}
      isConfirmPhotoEnabled
      isPostProcesssing={false}
      onImageUploaded={({ url }) => {
        analyticsService.track({ type: 'saved_food_photo', photoType });
        dispatch(packPhotoSaved[photoType](url));
        navigation.popTo('AddFoodToDatabase', { step: pageAfter[photoType] });
      }}
    />
  );
}
