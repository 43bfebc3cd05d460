import { useCallback } from 'react';

import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useSearchNavigation } from '~/utils/navigation';

/**
 * Returns a function that opens the barcode scanner. Until the member has tried it, opens its introduction
 * instead.
 */
export function useNavigateToBarcodeScan() {
  const navigation = useSearchNavigation();
  const { hasTestedBarcodeScan } = useHasTestedOnboardingFeatures();
  return useCallback(() => {
    if (hasTestedBarcodeScan) navigation.navigate('BarcodeScanScreen');
    else navigation.push('BarcodeScanIntroduction');
  }, [navigation, hasTestedBarcodeScan]);
}
