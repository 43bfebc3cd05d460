import { useStore } from 'react-redux';

import { useAddFoodCandidateMutation } from '~/services/monolith/food-candidates';
import { useMessage } from '~/shared/messages/use-message';
import type { RootState } from '~/store/root-reducer';
import { selectFoodSubmissionData } from '~/store/slices/add-food-to-database';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';

/**
 * Returns a function that submits the unknown barcode with the photos of the pack. It shows a message with
 * the result, and returns whether it worked.
 */
export function useSubmitFood(country_code: 'GB' | 'US' | 'Unknown') {
  const { getState } = useStore<RootState>();
  const [addFoodCandidate] = useAddFoodCandidateMutation();
  const { showToast } = useMessage();

  return async (): Promise<boolean> => {
    const { missingBarcode, photos } = selectFoodSubmissionData(getState());
    const foodCandidate = {
      barcode: missingBarcode,
      country_code,
      photo_front_of_pack: photos.front,
      photo_back_of_pack: photos.back,
      photo_barcode: photos.barcode,
      photo_ingredient_list: photos.ingredients,
    };
    const { error } = await addFoodCandidate({ foodCandidate });
    const outcome = error ? 'failure-message' : 'success-message';
    showToast(t(`add-food-to-database.steps.submit.${outcome}`));
    return !error;
  };
}
