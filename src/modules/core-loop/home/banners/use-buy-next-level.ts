import { useCallback } from 'react';

import { isUnanswered } from '~/services/base/fetch-error';
import { rewardsEndpoints, usePurchaseLevelMutation } from '~/services/rewards/endpoints';
import { transformLevelPurchase } from '~/services/rewards/transforms';
import type { LevelUpdateItem } from '~/services/rewards/types';
import { useMessage } from '~/shared/messages/use-message';
import { setLevelPurchased } from '~/store/slices/core-loop';
import { useAppDispatch, type AppThunk } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

/** Pays for the level with beans and shows what it brings. */
export function useBuyNextLevel(nextLevel: LevelUpdateItem | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [purchaseLevel] = usePurchaseLevelMutation();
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
    const { error } = await purchaseLevel({ productId, timeZone: getTimeZone() });
    const isBought = !error || (isUnanswered(error) && (await dispatch(findPurchase(nextLevel))));
    if (!isBought) return reportFailure(error);
    navigation.navigate(CoreLoopScreens.LevelUp);
  }, [dispatch, navigation, nextLevel, purchaseLevel, showGenericErrorMessage]);
}

/** Whether the member has the level by now, which then counts as bought. */
const findPurchase =
  ({ unlockedLevel, price, unlocksRewards = [] }: LevelUpdateItem): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { getRewardsSummary } = rewardsEndpoints.endpoints;
    const afresh = { forceRefetch: true, subscribe: false };
    const { data } = await dispatch(getRewardsSummary.initiate({ timeZone: getTimeZone() }, afresh));
    if (data?.levelDetails.currentLevel !== unlockedLevel) return false;
    const purchase = transformLevelPurchase({
      beans_before_purchase: data.wallet.BEAN + price,
      beans_after_purchase: data.wallet.BEAN,
      previous_level: unlockedLevel - 1,
      new_level: unlockedLevel,
      new_benefits: unlocksRewards,
    });
    dispatch(setLevelPurchased(purchase));
    return true;
  };
