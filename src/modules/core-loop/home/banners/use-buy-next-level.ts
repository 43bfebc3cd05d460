import { useCallback } from 'react';

import { buySurely } from '~/services/base/fetch-error';
import { usePurchaseLevelMutation } from '~/services/rewards/endpoints';
import type { LevelUpdateItem } from '~/services/rewards/types';
import { useMessage } from '~/shared/messages/use-message';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

/** Pays for the level with beans and shows what it brings. */
export function useBuyNextLevel(nextLevel: LevelUpdateItem | undefined) {
  const navigation = useAppNavigation();
  const [purchaseLevel] = usePurchaseLevelMutation();
  const { showGenericErrorMessage } = useMessage();
  const productId = nextLevel?.productId;

  return useCallback(async () => {
    const reportFailure = (cause: unknown) =>
      showGenericErrorMessage({
        title: 'Core-Loop Error',
        message: 'Error purchasing level',
        cause,
        tags: { module: 'core-loop', feature: 'level-up' },
      });
    if (!productId) return reportFailure(new Error('Next level product id is not defined'));
    const { error } = await buySurely(() => purchaseLevel({ productId, timeZone: getTimeZone() }));
    if (error) return reportFailure(error);
    navigation.navigate(CoreLoopScreens.LevelUp);
  }, [navigation, productId, purchaseLevel, showGenericErrorMessage]);
}
