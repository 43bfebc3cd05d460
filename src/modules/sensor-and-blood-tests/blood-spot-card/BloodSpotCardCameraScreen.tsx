import type { PickedPhoto } from '~/platform/photo-library';
import { CameraViewComponent } from '~/shared/camera/CameraViewComponent';
import { updateBloodSpotBarcode, updateBloodSpotImage } from '~/shared/test-programme/blood-spot-cards';
import { setBloodSpotImage, setScannedBloodSpotBarcodeImage } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/blood-test-task';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { useChangeCard } from '../blood-test/use-change-card';
import { useCurrentCard } from '../blood-test/use-current-card';

/** Takes a photo of the filled card or, if the barcode can't be scanned, of the barcode. */
export function BloodSpotCardCameraScreen() {
  const { purpose, existingBloodSpotCard } = useAppRoute<'BloodSpotCardCamera'>().params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const card = useCurrentCard(existingBloodSpotCard);
  const { isBusy, changeCard } = useChangeCard();
  const isOfBarcode = purpose === 'blood-spot-barcode-image';

  const keep = ({ uri }: PickedPhoto) => {
    if (isOfBarcode) {
      dispatch(setScannedBloodSpotBarcodeImage(uri));
      navigation.push('BloodTestMeasurementTimePicker');
    } else {
      dispatch(setBloodSpotImage({ uri }));
      navigation.push('BloodSpotBarcodeScanner');
    }
  };
  const send = (photo: PickedPhoto) => {
    if (!card) return keep(photo);
    if (isOfBarcode) {
      const change = updateBloodSpotBarcode({ dto: card, barcodeImageUri: photo.uri });
      return changeCard(() => dispatch(change).unwrap(), 'blood-test-task.barcode-photo-not-changed');
    }
    const change = updateBloodSpotImage({ dto: card, bloodSpotImageUri: photo.uri });
    return changeCard(() => dispatch(change).unwrap(), 'blood-test-task.photo-not-changed');
  };
  return (
    <CameraViewComponent
      title={t(isOfBarcode ? 'blood-test-task.photograph-barcode' : 'blood-test-task.photograph-card')}
      titleAfter={isOfBarcode ? undefined : t('blood-test-task.confirm-card')}
      isProcessing={isBusy}
      onSelectedImage={(photo) => void send(photo)}
    />
  );
}
