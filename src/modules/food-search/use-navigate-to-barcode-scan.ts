import { useCallback } from 'react';

import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useSearchNavigation } from '~/utils/navigation';

/** Returns what opens the scanner, or its introduction until the member has tried it. */
export function useNavigateToBarcodeScan() {
  const navigation = useSearchNavigation();
  const { hasTestedBarcodeScan } = useHasTestedOnboardingFeatures();
  return useCallback(() => {
    if (hasTestedBarcodeScan) navigation.navigate('BarcodeScanScreen');
    else navigation.push('BarcodeScanIntroduction');
  }, [navigation, hasTestedBarcodeScan]);
}
