import barcodeError from 'assets/images/core-loop/barcode-scan-error.png';
import aFewStepsImage from 'assets/images/freemium-ugc/ugc-intro.png';
import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSFoodItemCard,
  DSGrid,
  DSIcon,
  DSRow,
  DSText,
  DSTextBlock,
} from 'design-system';
import type { ScoreConfidence } from 'design-system/blocks/scores/score-confidence';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Food } from '~/domain/meal/food';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { updateProgramChallenge } from '~/services/programs/update-user-program';
import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

import type { FoodScan } from './use-food-scan';

interface Props {
  scan: FoodScan;
  onClose: () => void;
}

/** Number of placeholder rows. More than fit into the sheet on any phone. */
const PLACEHOLDERS = 10;

/** Shows the state of a scan: loading, the foods that were found, or what went wrong. */
export function ScanResult({ scan, onClose }: Props) {
  switch (scan.state) {
    case 'LOADING':
      return (
        <View style={styles.list}>
          {Array.from({ length: PLACEHOLDERS }, (_, place) => (
            <DSFoodItemCard key={place} isLoading />
          ))}
        </View>
      );
    case 'SUCCESS':
      return <FoundFoods foods={scan.foods} searchId={scan.searchId} onClose={onClose} />;
    case 'FAILURE':
      return <NothingFound onClose={onClose} />;
    case 'ERROR':
      return (
        <View style={styles.message}>
          <Image source={barcodeError} resizeMode="contain" style={styles.errorImage} />
          <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
            {t(errorTexts[scan.errorType])}
          </DSText>
        </View>
      );
  }
}

const errorTexts = {
  NO_INTERNET_CONNECTION: 'barcode-scan.error-modal.internet-connection-error.title',
  INVALID_BARCODE: 'barcode-scan.error-modal.invalid-barcode-error.title',
  GENERIC_ERROR: 'barcode-scan.error-modal.generic-error.title',
} as const;

function FoundFoods({
  foods,
  searchId,
  onClose,
}: Omit<Extract<FoodScan, { state: 'SUCCESS' }>, 'state'> & Pick<Props, 'onClose'>) {
  const dispatch = useAppDispatch();
  const canShowScores = useAppSelector(selectShouldShowFoodScores);
  const selectFood = useOnFoodSelected();
  const onlyFoodId = foods.length === 1 ? foods[0].id : undefined;
  useEffect(() => {
    if (onlyFoodId) void dispatch(countScan(onlyFoodId));
  }, [dispatch, onlyFoodId]);

  const select = (food: Food) => {
    selectFood(food, 'scan');
    if (!onlyFoodId) void dispatch(countScan(food.id));
    analyticsService.track({ type: 'scan_result_selected', foodId: food.id, name: food.name, searchId });
    onClose();
  };

  return (
    <View style={styles.list}>
      {foods.map((food) => {
        const uri = photoUrls(food);
        return (
          <DSFoodItemCard
            key={food.id}
            title={food.name}
            score={canShowScores ? food.score : undefined}
            scoreConfidence={food.food_confidence as ScoreConfidence | undefined}
            imageSource={uri ? { uri } : undefined}
            onPress={() => select(food)}
          />
        );
      })}
    </View>
  );
}

/** Counts the scan if the active challenge of the member's programme is to scan foods. */
const countScan = (itemId: string) =>
  updateProgramChallenge({ itemId, actionType: 'SCAN', actionEntity: 'FOOD' });

function NothingFound({ onClose }: Pick<Props, 'onClose'>) {
  const navigation = useSearchNavigation();
  useEffect(() => analyticsService.track({ type: 'barcode_failure_modal_open' }), []);
  return (
    <View style={styles.message}>
      <Image source={aFewStepsImage} resizeMode="contain" style={styles.missingImage} />
      <DSTextBlock
        size="M"
        isCentered
        title={t('barcode-scan.failure-modal.header')}
        body={t('barcode-scan.failure-modal.body')}
      />
      <DSRow style={styles.callout}>
        <DSIcon name="Info" size="s" />
        <DSText typography="p3Light" color="textSecondary" style={styles.calloutText}>
          {t('barcode-scan.failure-modal.callout')}
        </DSText>
      </DSRow>
      <DSButton
        variant="primary"
        size="xl"
        text={t('barcode-scan.failure-modal.cta')}
        onPress={() => {
          navigation.navigate('AddFoodToDatabase');
          onClose();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  callout: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  calloutText: { flex: 1 },
  errorImage: { height: 100, width: 148 },
  list: { gap: DSGrid[8], paddingBottom: DSGrid[16] },
  message: { alignItems: 'center', gap: DSGrid[16], paddingBottom: DSGrid[24] },
  missingImage: { height: 126, width: 186 },
});
