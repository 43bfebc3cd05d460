import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { subDays } from 'date-fns';
import { openScreen } from 'test/open-screen';

import { getCrashReports } from '~/platform/crash-reports/reports';
import type { UnlockedItem } from '~/services/rewards/types';
import { setLastSeenReadinessScoreForToday } from '~/store/slices/core-loop';
import { createStore } from '~/store/store';
import type { AppRoutes } from '~/utils/navigation';

import { HomeScreenBanners } from './HomeScreenBanners';
import { BannerItem, processBannerItems } from './process-banner-items';

const { Greeting, Learning, LevelUpdate, ReadinessScore } = BannerItem;

it.each([
  { hour: 9, order: [LevelUpdate, ReadinessScore, Learning, Greeting] },
  { hour: 12, order: [LevelUpdate, Learning, ReadinessScore, Greeting] },
])('at $hour o’clock the banners are $order', ({ hour, order }) => {
  jest.useFakeTimers({ now: new Date(2027, 2, 3, hour) });
  const offers = { openReadinessScore: jest.fn(), buyNextLevel: jest.fn(), openLearning: jest.fn() };
  const banners = processBannerItems([Greeting, Learning, ReadinessScore, LevelUpdate], offers);
  jest.useRealTimers();
  expect(banners.map(({ item }) => item)).toEqual(order);
});

async function openBanners(unlockedItems: UnlockedItem[]) {
  const store = createStore();
  const Banners = () => <HomeScreenBanners unlockedItems={unlockedItems} currentLevel={1} />;
  const leadsTo: (keyof AppRoutes)[] = ['FreemiumTabNavigator', 'ReadinessScoreOnboarding'];
  await openScreen({ store, name: 'Home', screen: Banners, leadsTo });
  return store;
}

test('the readiness banner disappears for the day after a tap', async () => {
  const store = await openBanners([{ type: ReadinessScore }, { type: 'StreakRepairAvailable' }]);
  await userEvent.click(await screen.findByText('Check now'));
  await screen.findByText('ReadinessScoreOnboarding');
  await waitFor(() => expect(screen.queryByText('Check now')).toBeNull());
  act(() => void store.dispatch(setLastSeenReadinessScoreForToday(subDays(new Date(), 1).toISOString())));
  await screen.findByText('Check now');
});

test('the learning banner disappears for good after a tap', async () => {
  await openBanners([{ type: Learning }]);
  await userEvent.click(await screen.findByText('Let’s go'));
  await screen.findByText('FreemiumTabNavigator');
  await waitFor(() => expect(screen.queryByText('Let’s go')).toBeNull());
});

test('trying to buy a level that isn’t the next one shows an error', async () => {
  const store = await openBanners([
    { type: LevelUpdate, unlockedLevel: 3, price: 50, currency: 'BEAN', productId: 'level-3' },
  ]);
  await userEvent.click(await screen.findByText(/^Level up for/));
  expect(getCrashReports().at(-1)).toMatchObject({
    title: 'Core-Loop Error',
    message: 'Error purchasing level',
  });
  const { notification } = store.getState().notifications;
  expect(notification?.message.body).toBe('Sorry, something went wrong');
});
