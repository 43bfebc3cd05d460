import { DSDefaultScreenHorizontalPadding, DSGrid, useStickyNavScrollHandler } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { FreemiumAnimatedImageHeader } from '~/shared/photo-sources/FreemiumAnimatedImageHeader';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';

import { ConfirmScreenContent } from '../../confirm/ConfirmScreenContent';
import { ConfirmScreenFooter } from '../../confirm/ConfirmScreenFooter';
import { useLogMeal } from '../../confirm/logging/use-log-meal';
import { useMealState } from '../../confirm/meal-state/use-meal-state';
import { useMealPhotoHeight } from '../../confirm/use-meal-photo-height';
import { useTrackScan } from './use-track-scan';

/** Shows the meal made from the scanned food. The member can log it here. */
export function CoreLoopBarcodeSingleResult({
  barcode,
  barcodeType,
  onMealLogged,
  onClose,
}: AppModalContentProps<'CORE_LOOP_BARCODE_SINGLE_RESULT'>) {
  const { scrollY } = useStickyNavScrollHandler(); // `scrollY` stays at 0, because here the photo scrolls with the sheet.
  const mealState = useMealState();
  const foundFoodId = mealState.ingredients[0]?.id;
  useTrackScan({ status: 'single_success', barcodeType, barcodeId: barcode, foundFoodId });

  const imageSize = useMealPhotoHeight();
  const { showToast } = useMessage();
  const { log, stage } = useLogMeal(mealState, () => {
    onMealLogged(mealState.meal?.id);
    onClose();
    // Confirms the meal at once, because loading its rewards may take a while.
    showToast(t('core-loop-barcode-result.meal-logged'), { dismissAfter: DefaultUIMessageDismissTime });
  });
  return (
    <View>
      {mealState.photo ? (
        <View style={[styles.photo, { height: imageSize }]}>
          <FreemiumAnimatedImageHeader
            scrollY={scrollY}
            imageSource={mealState.photo}
            imageSize={imageSize}
          />
        </View>
      ) : null}
      <ConfirmScreenContent
        mealState={mealState}
        isReadOnly={stage !== undefined}
        shouldPushConfirmScreenOnNavigation
      />
      <View style={styles.footer}>
        <ConfirmScreenFooter mealState={mealState} log={log} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { marginBottom: DSGrid[16], marginTop: -DSGrid[16] },
  footer: {
    paddingBottom: DSGrid[32],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[16],
  },
});
