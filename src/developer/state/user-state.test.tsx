import { act, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { MemberProfile } from '~/domain/test-programme/member';
import { setUser } from '~/store/slices/auth';

import { DevUserStateScreen } from './DevUserStateScreen';

const member = {
  username: 'nina',
  user_type: 'product',
  app_access_status: 'Allow',
  studies: [{ cohort: 'home', start_at: '2024-12-31' }],
  plans: [{ start_date: 'soon' }],
  tags: [],
} as unknown as MemberProfile;

test("the member's profile is shown, with the first day of the test one day after the stored start", async () => {
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'DevUserState', screen: DevUserStateScreen });
  expect(screen.queryByText(/Username/)).toBeNull();

  act(() => void store.dispatch(setUser(member)));
  const rows = ['Username', 'Country', 'Test start date', 'Plan start date', 'Set meal type', 'Tags'];
  expect(rows.map((row) => screen.getByText(`${row}:`).textContent)).toEqual([
    'Username: nina',
    'Country: None',
    'Test start date: Wed 1 Jan 2025',
    'Plan start date: None',
    'Set meal type: ',
    'Tags: ',
  ]);
});
