import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { CatalogueFood } from '~/services/food-catalogue/endpoints';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

import { startMealFromFood } from '../start-meal-from-food';
import { ListItem } from './ListItem';
import { useTrackScan } from './use-track-scan';

/** Lets the member choose between several foods with the same barcode. */
export function CoreLoopBarcodeMultipleResults({
  foods,
  foodScores,
  barcode,
  barcodeType,
  onClose,
}: AppModalContentProps<'CORE_LOOP_BARCODE_MULTIPLE_RESULTS'>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const foundFoodId = foods.map(({ id }) => id).join(',');
  useTrackScan({ status: 'duplicate_success', barcodeType, barcodeId: barcode, foundFoodId });

  const confirm = (food: CatalogueFood) => {
    dispatch(startMealFromFood(food));
    onClose();
    navigation.navigate(CoreLoopScreens.Confirm);
  };

  return (
    <View style={styles.list}>
      <DSText typography="lotaH6Regular" accessibilityRole="header" style={styles.title}>
        {t('core-loop-barcode-result.multiple-results-title', { count: foods.length })}
      </DSText>
      {foods.map((food) => (
        <ListItem
          key={food.id}
          imageUrl={food.photos?.[0]?.url}
          name={food.name}
          upfClassification={food.upf_classification ?? undefined}
          score={foodScores.find(({ id }) => id === food.id)?.score ?? undefined}
          onPress={() => confirm(food)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: DSGrid[8], paddingBottom: DSGrid[16] },
  title: { marginBottom: DSGrid[8] },
});
