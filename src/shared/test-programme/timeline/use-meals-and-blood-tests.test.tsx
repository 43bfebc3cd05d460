import { renderHook, waitFor } from '@testing-library/react';
import { startOfToday } from 'date-fns';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { reloadProfile } from '~/shared/member/member-thunks';
import { selectBloodTests } from '~/store/slices/auth-selectors';

import { completeBloodSpotCard } from '../blood-spot-cards';
import { useTodayBloodTests } from './use-meals-and-blood-tests';

test('a logged blood test is never listed as incomplete', async () => {
  const { store } = await startBackend('bella');
  await store.dispatch(reloadProfile());
  const [logged, ...others] = selectBloodTests(store.getState()) ?? [];
  const dto = {
    measured_at: new Date().toISOString(),
    measured_at_tz: 'UTC',
    blood_spot_card_type: logged!.time_after_breakfast,
    blood_test_type: logged!.blood_test_type,
  };
  await store.dispatch(completeBloodSpotCard({ dto })).unwrap();

  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const askedFor = new Set<unknown>();
  const { result } = renderHook(
    () => {
      const tests = useTodayBloodTests(startOfToday(), []);
      tests.incompleteBloodTests.forEach((test) => askedFor.add(test.time_after_breakfast));
      return tests;
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.completedBloodTests).toHaveLength(1));
  expect([...askedFor]).toEqual(others.map((test) => test.time_after_breakfast));
});
