import { startBackend } from 'test/backend';

import { userPreferencesEndpoints } from '~/services/user-preferences/endpoints';
import { stateRestored } from '~/utils/state-restored';

import { memberDirectoryEndpoints } from './endpoints';

const { getMemberByUsername, updateMemberFirstName } = memberDirectoryEndpoints.endpoints;
const selectMember = getMemberByUsername.select();

test('a new first name replaces the old one, and is restored when the app starts again', async () => {
  const { store, log } = await startBackend('frank');
  await store.dispatch(getMemberByUsername.initiate());
  expect(selectMember(store.getState()).data?.details).toMatchObject({
    name: { first_name: 'Frank' },
    email_address: 'frank@kiv.test',
  });
  const firstNameUpdate = { first_name: 'Francis', updated_by: 'freemium-edit-profile-screen' };
  await store.dispatch(updateMemberFirstName.initiate({ firstNameUpdate }));
  await Promise.all(store.dispatch(memberDirectoryEndpoints.util.getRunningQueriesThunk()));
  expect(selectMember(store.getState()).data?.details.name?.first_name).toBe('Francis');
  expect(log).toEqual([]);

  const { queries, provided } = store.getState().memberDirectoryApi;
  const saved = JSON.parse(JSON.stringify({ queries, provided }));
  const { store: nextStart } = await startBackend('frank');
  nextStart.dispatch(stateRestored({ memberDirectoryApi: saved }));
  expect(selectMember(nextStart.getState()).data?.details.name?.first_name).toBe('Francis');
});

test('consents are saved, and unknown ones are refused', async () => {
  const { store } = await startBackend('frank');
  const { createOrUpdateLegalConsent } = userPreferencesEndpoints.endpoints;
  const agree = (...consents: string[]) =>
    store.dispatch(createOrUpdateLegalConsent.initiate({ body: consents as 'PRIVACY_POLICY'[] }));
  expect((await agree('TERMS_AND_CONDITIONS', 'PRIVACY_POLICY')).error).toBeUndefined();
  expect((await agree('EVERYTHING')).error).toMatchObject({ status: 400 });
});
