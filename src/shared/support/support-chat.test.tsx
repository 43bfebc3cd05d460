import { act, render } from '@testing-library/react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import type { MemberProfile } from '~/domain/test-programme/member';
import * as browser from '~/platform/browser/in-app-browser';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { addIntercomEventListener, IntercomEvents } from '~/platform/support-chat';
import { intercomService } from '~/platform/support-chat/intercom-service';
import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';
import { setAppReady } from '~/store/slices/app';
import { setUser } from '~/store/slices/auth';
import { createStore } from '~/store/store';

import { IntercomConnector } from './IntercomConnector';
import { openIntercomChat, openKivArticle, openKivFAQs } from './kiv-intercom';

let openPage: jest.SpyInstance;

beforeEach(() => {
  openPage = jest.spyOn(browser, 'openInAppBrowser').mockResolvedValue();
  clearVendorCalls();
  clearCrashReports();
});
afterEach(() => jest.restoreAllMocks());

const memberOfType = (user_type: string) =>
  ({
    username: 'rosa',
    user_type,
    intercom_user_hash_android: 'abcd',
    studies: [{}],
  }) as unknown as MemberProfile;

it('logs members of the test programme in to the chat once the app is ready', async () => {
  const store = createStore();
  store.dispatch(setUser(memberOfType('product')));
  render(
    <Provider store={store}>
      <IntercomConnector />
    </Provider>,
  );
  const chatUserAfter = async (action: Parameters<typeof store.dispatch>[0]) => {
    await act(async () => void store.dispatch(action));
    return intercomService.userId;
  };
  expect(intercomService.userId).toBeUndefined();
  expect(await chatUserAfter(setAppReady())).toBe('rosa');
  expect(await chatUserAfter(setUser(memberOfType('free_user')))).toBeUndefined();
  expect(await chatUserAfter(setUser(memberOfType('tester')))).toBe('rosa');
});

it('opens the chat, the FAQs and an article, and reports when the member is back', async () => {
  const onHide = jest.fn();
  const subscription = addIntercomEventListener(IntercomEvents.IntercomWindowDidHide, onHide);
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openIntercomChat('settings_menu');
  await openKivFAQs('settings_menu');
  await openKivArticle('1000001');
  expect(openPage.mock.calls.map(([address]) => new URL(address).pathname)).toEqual([
    '/website/support-chat/home',
    '/website/help-centre',
    '/website/help-centre/en/articles/1000001',
  ]);
  expect(getVendorCalls('support-chat').map(({ details }) => details)).toEqual([
    { name: 'chat_opened', properties: { location: 'settings_menu' } },
    { name: 'faqs_opened', properties: { location: 'settings_menu' } },
    { name: 'intercom_article_opened', properties: { articleId: '1000001' } },
  ]);

  expect(onHide).not.toHaveBeenCalled();
  listen.mock.calls[0]?.[1]('active');
  expect(onHide).toHaveBeenCalledTimes(1);
  subscription.remove();
});

it('reports a chat that doesn’t open, and leaves a failed article to the caller', async () => {
  openPage.mockRejectedValue(new Error('no browser'));
  await openIntercomChat('settings_menu', 'support');
  await openKivFAQs('settings_menu');
  expect(getCrashReports()).toMatchObject([
    { title: 'Intercom Error', message: 'Could not open chat' },
    { title: 'Intercom Error', message: 'Could not open FAQs' },
  ]);
  await expect(openKivArticle('1000001')).rejects.toThrow('no browser');
});
