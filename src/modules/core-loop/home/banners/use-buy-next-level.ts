import { useCallback } from 'react';

import { isUnanswered } from '~/services/base/fetch-error';
import { useLazyGetRewardsSummaryQuery, usePurchaseLevelMutation } from '~/services/rewards/endpoints';
import { transformLevelPurchase } from '~/services/rewards/transforms';
import type { LevelUpdateItem } from '~/services/rewards/types';
import { useMessage } from '~/shared/messages/use-message';
import { setLevelPurchased } from '~/store/slices/core-loop';
import { useAppDispatch } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

/** Returns a function that buys the next level with beans and opens the level-up screen. */
export function useBuyNextLevel(nextLevel: LevelUpdateItem | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [purchaseLevel] = usePurchaseLevelMutation();
  const [getRewardsSummary] = useLazyGetRewardsSummaryQuery();
  const { showGenericErrorMessage } = useMessage();

  return useCallback(async () => {
    const reportFailure = (cause: unknown) =>
      showGenericErrorMessage({
        title: 'Core-Loop Error',
        message: 'Error purchasing level',
        cause,
        tags: { module: 'core-loop', feature: 'level-up' },
      });
    const productId = nextLevel?.productId;
    if (!productId) return reportFailure(new Error('Next level product id is not defined'));
    const timeZone = getTimeZone();
    const { error } = await purchaseLevel({ productId, timeZone });
    if (error) {
      // If only the response was lost, the purchase has worked, and the summary shows the new level.
      const { data } = isUnanswered(error) ? await getRewardsSummary({ timeZone }) : {};
      if (data?.levelDetails.currentLevel !== nextLevel.unlockedLevel) return reportFailure(error);
      const purchase = transformLevelPurchase({
        beans_before_purchase: data.wallet.BEAN + nextLevel.price,
        beans_after_purchase: data.wallet.BEAN,
        previous_level: nextLevel.unlockedLevel - 1,
        new_level: nextLevel.unlockedLevel,
        new_benefits: nextLevel.unlocksRewards ?? [],
      });
      dispatch(setLevelPurchased(purchase));
    }
    navigation.navigate(CoreLoopScreens.LevelUp);
  }, [dispatch, getRewardsSummary, navigation, nextLevel, purchaseLevel, showGenericErrorMessage]);
}
