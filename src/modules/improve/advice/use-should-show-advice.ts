import type { Advice } from '~/services/insights/types';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

import { isPublicAdvice, type ShownAdvice } from './advice-rules';

export function useShouldShowAdvice() {
  const isEatingWindowShown = useKameleoonFlag('insights_eating_window', 'on') === 'on';
  return (advice: Advice): advice is ShownAdvice =>
    isPublicAdvice(advice) && (advice.type !== 'EATING_WINDOW' || isEatingWindowShown);
}
