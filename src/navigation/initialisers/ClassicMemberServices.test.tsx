import { act, render, waitFor } from '@testing-library/react';
import { startOfWeek } from 'date-fns';
import { Suspense } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { getBugReportSetUp } from '~/platform/bug-reports';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { intercomService } from '~/platform/support-chat/intercom-service';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { reloadProfile } from '~/shared/member/member-thunks';
import { setAppReady } from '~/store/slices/app';
import { StoryVideoContentSelectors, TimelineContentSelectors } from '~/store/slices/content';
import { selectDayPredictionByDate } from '~/store/slices/journal';

import { ClassicMemberServices } from './ClassicMemberServices';

test('the screens of a Classic member have their content, and external services know the member', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await reloadTestingHistory(store.dispatch);
  store.dispatch(setAppReady());
  clearCrashReports();
  const services = (
    <Provider store={store}>
      <Suspense>
        <FirebaseAuthProvider>
          <ClassicMemberServices />
        </FirebaseAuthProvider>
      </Suspense>
    </Provider>
  );
  await act(async () => void render(services));

  await waitFor(() => {
    const state = store.getState();
    expect(TimelineContentSelectors.selectTotal(state)).toBeGreaterThan(400);
    expect(StoryVideoContentSelectors.selectTotal(state)).toBeGreaterThan(80);
    expect(selectDayPredictionByDate(state, startOfWeek(new Date()))).not.toBeUndefined();
    expect(intercomService.userId).toBe('rosa');
  });
  expect(getBugReportSetUp()).toMatchObject({ userId: 'rosa', metadata: { name: 'Rosa Sample' } });
  expect(getCrashReports()).toEqual([]);
});
