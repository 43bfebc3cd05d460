import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { navigationRef } from '~/utils/navigation';

import { UnlockedRewardPremiumCurrencyScreen } from './rewards/unlocked/UnlockedRewardPremiumCurrencyScreen';

// In the Classic edition, the rewards screens can open from the developer menu or from a link.
test.each(['DevMenu', 'HomeTabs'] as const)(
  'in the Classic edition, rewards lead back to %s',
  async (below) => {
    const { store } = await startBackend('rosa');
    await openScreen({
      store,
      name: 'UnlockedRewardPremiumCurrency',
      params: { rewardCount: 1 },
      screen: UnlockedRewardPremiumCurrencyScreen,
      leadsTo: ['DevMenu', 'HomeTabs'],
      cameFrom: below,
    });
    await userEvent.click(screen.getByText('Continue'));
    expect(navigationRef.getCurrentRoute()?.name).toBe(below);
  },
);
