import { screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setInitialTestResultsDates } from '~/store/slices/auth';
import type { AppRoutes } from '~/utils/navigation';

import { CelebrateResultsUnlockedScreen } from './CelebrateResultsUnlockedScreen';
import { ModularResultsPlaybackOnboardingScreen } from './ModularResultsPlaybackOnboardingScreen';

const GUT = '2027-03-10T09:00:00Z';
const BLOOD = '2027-02-24T09:00:00Z';

it.each([
  [
    'announce more precise scores after the blood results',
    { bloodFatShippedAt: BLOOD, bloodSugarShippedAt: BLOOD },
    1,
  ],
  ['don’t mention scores without the blood results', {}, 0],
])('gut results %s', async (_case, bloodResults, times) => {
  const { store } = await startBackend('wanda');
  store.dispatch(setInitialTestResultsDates({ microbiomeShippedAt: GUT, ...bloodResults }));
  const open = (name: keyof AppRoutes, opened: () => ReactNode) =>
    openScreen({ store, name, screen: opened, params: { resultsType: 'microbiome' } });

  await open('ModularResultsPlaybackOnboarding', ModularResultsPlaybackOnboardingScreen);
  await screen.findByText('Your gut microbiome results are here!');
  expect(screen.queryAllByText('Your scores are more precise now')).toHaveLength(times);

  await open('CelebrateResultsUnlocked', CelebrateResultsUnlockedScreen);
  await screen.findByText('Your gut microbiome score');
  expect(screen.queryAllByText('More precise food scores')).toHaveLength(times);
});
