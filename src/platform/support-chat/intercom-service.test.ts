import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { storage } from '~/platform/storage';
import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';

import { supportChat } from './index';
import { IntercomService } from './intercom-service';

const USER_ID = 'com.joinkiv.result.intercom_user_id';
const MIGRATED = 'com.joinkiv.result.intercom_user_has_migrated_3';

const member = (username: string) => ({ username, intercom_user_hash_android: 'abcdefghij' });

function takeCalls() {
  const calls = getVendorCalls('support-chat').map(({ operation, details }) =>
    [operation, details.userId].filter(Boolean).join(' '),
  );
  clearVendorCalls();
  return calls;
}

beforeEach(async () => {
  localStorage.clear();
  await storage.setItem(MIGRATED, 'true');
  clearVendorCalls();
  clearCrashReports();
});
afterEach(() => jest.restoreAllMocks());

it('the member stays logged in to the chat after a restart', async () => {
  await new IntercomService().setUser(member('rosa'));
  expect(getVendorCalls()[1]?.details).toEqual({
    userId: 'rosa',
    customAttributes: { first_name: '', email: '', user_short_hash: 'ab' },
  });
  expect(takeCalls()).toEqual(['setUserHash', 'logIn rosa', 'updateUser']);

  const restarted = new IntercomService();
  await restarted.setUser(member('rosa'));
  expect(takeCalls()).toEqual([]);

  await restarted.setUser(undefined);
  expect(takeCalls()).toEqual(['logOut']);
  expect(await storage.getItem(USER_ID)).toBeNull();
});

it('a chat user left over from an earlier version is logged out once', async () => {
  await storage.setItem(USER_ID, 'rosa');
  await storage.removeItem(MIGRATED);
  await new IntercomService().setUser(member('rosa'));
  expect(takeCalls()).toEqual(['logOut', 'setUserHash', 'logIn rosa', 'updateUser']);
  await new IntercomService().setUser(member('rosa'));
  expect(takeCalls()).toEqual([]);
});

it('if members change quickly, the last one ends up in the chat', async () => {
  const service = new IntercomService();
  await Promise.all([service.setUser(member('rosa')), service.setUser(), service.setUser(member('tom'))]);
  expect(takeCalls().filter((call) => call.startsWith('log'))).toEqual(['logIn rosa', 'logOut', 'logIn tom']);
  expect(await storage.getItem(USER_ID)).toBe('tom');
});

it('after a failed login, nobody counts as logged in, and the next call tries again', async () => {
  const service = new IntercomService();
  await service.setUser({ username: 'rosa' });
  expect(service.isLoggedIn()).toBe(false);
  expect(getCrashReports()).toMatchObject([
    { title: 'Intercom Error', extra: { context: 'intercom.setUser', intercomUserHasMigrated: 'true' } },
  ]);
  await service.setUser(member('rosa'));
  expect(service.isLoggedIn()).toBe(true);
});

it('if the logout fails, the former member stays until the next call', async () => {
  const service = new IntercomService();
  await service.setUser(member('rosa'));
  jest.spyOn(supportChat, 'logOut').mockRejectedValueOnce(new Error('offline'));
  await service.setUser(member('tom'));
  expect(service.userId).toBe('rosa');
  await service.setUser(member('tom'));
  expect(service.userId).toBe('tom');
});
