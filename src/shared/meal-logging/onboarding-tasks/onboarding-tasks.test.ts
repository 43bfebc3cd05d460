import { subDays } from 'date-fns';

import type { MemberProfile } from '~/domain/test-programme/member';
import { setUser } from '~/store/slices/auth';
import { createStore } from '~/store/store';

import { selectIsInWindow } from './use-show-logging-onboarding-tasks';

it.each([
  [1, []],
  [2, ['SearchScreen']],
  [3, ['SearchScreen', 'JournalScreen']],
  [4, ['SearchScreen', 'JournalScreen']],
  [14, ['SearchScreen']],
  [15, []],
])('on day %d of the study the tasks are offered on %j', (day, places) => {
  const { dispatch, getState } = createStore();
  const studies = [{ start_at: subDays(new Date(), day).toISOString() }];
  dispatch(setUser({ username: 'paula', studies } as unknown as MemberProfile));
  const offered = (['SearchScreen', 'JournalScreen'] as const).filter((place) =>
    selectIsInWindow(getState(), place),
  );
  expect(offered).toEqual(places);
});
