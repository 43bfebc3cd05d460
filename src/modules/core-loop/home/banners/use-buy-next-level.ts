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

/** Pays for the level with beans and shows what it brings. */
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
      // Where only the answer was lost, the member has the level by now.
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
