import { DSBorderRadius, DSButton, DSColors, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import { useFirstPress } from 'design-system/base/use-first-press';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { getMeasurableFood } from '~/shared/food/measurable-food';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { useMessage } from '~/shared/messages/use-message';
import { photoLoggingReport } from '~/shared/photo-capture/photo-logging-report';
import { getAmountError } from '~/shared/quantity-sheet/amount-refusal';
import { RefusableAmount } from '~/shared/quantity-sheet/RefusableAmount';
import { Score } from '~/shared/scores/Score';
import type { ImageSource } from '~/store/slices/core-loop';
import { removeServing, selectEditableInfo } from '~/store/slices/core-loop-meal-logging';
import { selectMeasurementParams, type Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';
import '~/translations/en/meal-confirmation';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { getUserCountryLocale } from '~/translations/locale';
import { useAppNavigation } from '~/utils/navigation';

import { createIngredientEditedEvent } from '../../analytics/confirm-events';
import { QuantityFields } from './QuantityFields';
import { QuantityModalLoadingSkeleton } from './QuantityModalLoadingSkeleton';
import { QuantitySheetHeader } from './QuantitySheetHeader';
import { forgetFoodInEdit, startFoodReplacement, saveFoodInEdit } from './food-in-edit';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    FOOD_IN_EDIT_QUANTITY_MODAL: {
      food: Ingredient;
      /** If false, the food isn't in the meal yet. */
      isIngredientInDish: boolean;
      imageSource?: ImageSource;
    };
  }
}

const TOAST_MS = 2000;

/** A sheet for setting the quantity of an ingredient, and for swapping or removing it. */
export function FoodInEditQuantityModal({
  food,
  isIngredientInDish,
  imageSource,
  onClose,
}: AppModalContentProps<'FOOD_IN_EDIT_QUANTITY_MODAL'>) {
  const { dispatch } = useMealInConfirmation();
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const { currentData, isFetching, refetch } = useMeasurementOptions(food.id);
  const params = useAppSelector(selectMeasurementParams);
  const refusal = params && getAmountError(params);
  const edit = useAppSelector(selectEditableInfo);
  const editToEnd = useRef(edit);

  useEffect(() => () => void dispatch(forgetFoodInEdit(food, editToEnd.current)), [dispatch, food]);

  const track = (...event: Parameters<typeof createIngredientEditedEvent>) =>
    freemiumAnalyticsService.track(createIngredientEditedEvent(...event));

  const swap = () => {
    dispatch(startFoodReplacement(food, isIngredientInDish));
    // Keeps the edit open when this sheet closes. The quantity sheet of the next food ends it.
    editToEnd.current = undefined;
    track('Swap', imageSource);
    onClose();
    navigation.navigate('Search', {
      flow: 'swap',
      foodNameToSwap: food.name,
      searchTerm: food.customDisplayText ?? food.name,
    });
  };
  const remove = () => {
    dispatch(removeServing({ servingId: food.servingId }));
    track('Delete', imageSource);
    onClose();
  };
  // Ignores further presses of the return key while the sheet closes.
  const save = useFirstPress(() => {
    const result = dispatch(saveFoodInEdit(food, isIngredientInDish));
    const portion = params?.option.servingSize?.name;
    if (result === 'updated')
      track('Quantity', imageSource, params?.quantity, portion ?? params?.option.unit);
    if (result === 'added') {
      track('Add', imageSource, params?.quantity, portion);
      showToast(t('meal-confirmation-screen.ingredient-added'), {
        actions: [{ label: t('toast.close') }],
        dismissAfter: TOAST_MS,
      });
    }
    onClose();
  });

  const canSave = params ? refusal === undefined : isIngredientInDish;

  if (isFetching) return <QuantityModalLoadingSkeleton onClose={onClose} onTryAgain={refetch} />;
  return (
    <View style={styles.content}>
      <QuantitySheetHeader
        picture={<DSImage source={food.imageUrl ? { uri: food.imageUrl } : undefined} style={styles.photo} />}
        onClose={onClose}
      >
        <DSText typography="p1Regular" numberOfLines={1} accessibilityRole="header">
          {food.name}
        </DSText>
        <Score score={food.score} />
      </QuantitySheetHeader>
      <DSRow style={styles.actions}>
        <View style={styles.action}>
          <DSButton
            variant="tertiary"
            size="m"
            iconName="Swap"
            text={t('food-quantity-modal.buttons.swap')}
            onPress={swap}
          />
        </View>
        <View style={styles.action}>
          <DSButton
            variant="tertiary"
            size="m"
            iconName="Bin"
            text={t('food-quantity-modal.buttons.delete')}
            onPress={remove}
          />
        </View>
      </DSRow>
      {currentData ? (
        <>
          <DSText typography="p2Regular">{t('food-quantity-modal.quantity-title')}</DSText>
          <RefusableAmount refusal={refusal}>
            <QuantityFields
              measurementOptions={currentData.options}
              servingId={food.servingId}
              onSubmit={canSave ? save : undefined}
            />
          </RefusableAmount>
        </>
      ) : (
        <LoadFailureLine onTryAgain={refetch} />
      )}
      <DSButton
        variant="primary"
        size="xl"
        text={t('food-quantity-modal.buttons.confirm')}
        testID="modal-save-button"
        isDisabled={!canSave}
        onPress={save}
      />
    </View>
  );
}

/** Loads the units and serving sizes in which the food can be measured. */
function useMeasurementOptions(foodId: string) {
  const { dispatch } = useMealInConfirmation();
  return useNewestAnswer(foodId, () =>
    dispatch(getMeasurableFood({ foodId, country: getUserCountryLocale(), report: photoLoggingReport })),
  );
}

const styles = StyleSheet.create({
  action: { flex: 1 },
  actions: { gap: DSGrid[8] },
  content: { gap: DSGrid[16], paddingBottom: DSGrid[16] },
  photo: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[56],
    width: DSGrid[56],
  },
});
