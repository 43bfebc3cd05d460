import { useEffect, useRef, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Food } from '~/domain/meal/food';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { isOffline } from '~/platform/connection/is-offline';
import { triggerHeavyHaptic } from '~/platform/haptics';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { getFoodByBarcode } from '~/services/monolith/food-requests';
import { foodBarCodeIsValid } from '~/shared/food/barcodes/food-barcode';
import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { missingBarcodeRead } from '~/store/slices/add-food-to-database';
import { selectShouldShowFoodScores, selectStudyCountry } from '~/store/slices/auth-selectors';
import { setSearchId } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';
import type { BarcodeScannerBottomSheetErrorType } from '~/shared/food/barcodes/scanner-sheet-state';

export type FoodScan =
  | { state: 'LOADING' }
  | { state: 'SUCCESS'; foods: readonly [Food, ...Food[]]; searchId?: string }
  | { state: 'FAILURE'; searchId?: string }
  | { state: 'ERROR'; errorType: BarcodeScannerBottomSheetErrorType };

/**
 * Looks up foods by barcode. Ignores a response if the member has closed the sheet, scanned again or left the
 * screen.
 */
export function useFoodScan() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const country = useAppSelector(selectStudyCountry);
  const withScores = useAppSelector(selectShouldShowFoodScores);
  const { hasTestedBarcodeScan } = useHasTestedOnboardingFeatures();
  const [scan, setScan] = useState<FoodScan>();
  const lastScan = useRef(0);
  const isToldOfReader = useRef(false);
  useEffect(
    () => () => {
      lastScan.current += 1;
    },
    [],
  );

  const end = () => {
    lastScan.current += 1;
    setScan(undefined);
  };

  const lookUp = async (barcode: string): Promise<FoodScan> => {
    if (await isOffline()) return { state: 'ERROR', errorType: 'NO_INTERNET_CONNECTION' };
    if (!foodBarCodeIsValid(barcode)) {
      analyticsService.track({ type: 'scan_barcode_invalid', barcode });
      return { state: 'ERROR', errorType: 'INVALID_BARCODE' };
    }
    const { results = [], search_id: searchId } = await getFoodByBarcode(dispatch, {
      barcode,
      country,
      withScores,
    });
    const [first, ...others] = new Map(results.map((food) => [food.id, food])).values();
    return first ? { state: 'SUCCESS', foods: [first, ...others], searchId } : { state: 'FAILURE', searchId };
  };

  const begin = async (code: string) => {
    // Members may type the spaces that are printed between the digits.
    const barcode = code.replace(/\s/g, '');
    lastScan.current += 1;
    const id = lastScan.current;
    setScan({ state: 'LOADING' });
    triggerHeavyHaptic();
    const found = await lookUp(barcode).catch((): FoodScan => ({
      state: 'ERROR',
      errorType: 'GENERIC_ERROR',
    }));
    if (id !== lastScan.current) return;
    setScan(found);
    if (found.state !== 'SUCCESS' && found.state !== 'FAILURE') return;

    const foods = found.state === 'SUCCESS' ? found.foods : [];
    const { searchId } = found;
    if (foods.length === 0) dispatch(missingBarcodeRead(barcode));
    if (!hasTestedBarcodeScan) {
      void dispatch(submitParticipantEvent({ event_type: ParticipantEventKey.TestedBarcodeScan }));
    }
    dispatch(setSearchId(searchId));
    analyticsService.track({ type: 'scan_results_fetched', barcode, count: foods.length, searchId });
  };

  /**
   * Called if the camera works but can't read barcodes. Shows an error the first time. If it happens again,
   * leaves the screen.
   */
  const failToRead = async () => {
    if (isToldOfReader.current) return navigation.goBack();
    isToldOfReader.current = true;
    setScan({
      state: 'ERROR',
      errorType: (await isOffline()) ? 'NO_INTERNET_CONNECTION' : 'GENERIC_ERROR',
    });
  };

  return { scan, begin, failToRead, end };
}
