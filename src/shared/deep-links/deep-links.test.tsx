import { act, renderHook, waitFor } from '@testing-library/react';
import { addDays, subMinutes } from 'date-fns';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import type { MemberProfile } from '~/domain/test-programme/member';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { socialGatewayEndpoints } from '~/services/social-gateway/endpoints';
import * as identity from '~/shared/identity/FirebaseAuthProvider';
import { setUser } from '~/store/slices/auth';
import { setTimelineContent } from '~/store/slices/content';
import { selectIsJournalViewingDateToday, updateViewingDate } from '~/store/slices/journal';
import { store } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { useUnhandledDeeplink } from './parked-link';
import { useHandleDeepLink } from './use-handle-deep-link';
import { useParkLinks } from './use-park-links';

const dispatched: { payload: { routes?: object[]; name?: string } }[] = [];

const member = { username: 'clara', user_type: 'product', app_access_status: 'Allow', studies: [{}] };

function openLink(url: string, firedAt?: Date) {
  const { result, unmount } = renderHook(useHandleDeepLink, {
    wrapper: ({ children }) => <Provider store={store.present}>{children}</Provider>,
  });
  result.current.handleDeepLinkUrl(url, firedAt);
  unmount();
  return dispatched.splice(0).map(({ payload }) => payload.routes ?? payload.name);
}

beforeEach(() => {
  clearCrashReports();
  store.dispatch(setUser(member as unknown as MemberProfile));
  jest
    .spyOn(identity, 'useFirebaseAuthContext')
    .mockReturnValue({ username: 'clara' } as ReturnType<typeof identity.useFirebaseAuthContext>);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    dispatched.push(action as unknown as (typeof dispatched)[number]);
  });
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
});
afterEach(() => jest.restoreAllMocks());

const home = { name: 'HomeTabs' };
const tab = (screen: string) => ({ name: 'HomeTabs', params: { screen } });

test.each([
  ['open-screen?screen_name=HomeTabs', [home]],
  ['open-screen?screen_name=HomeScreen', [home, tab('HomeScreen')]],
  ['open-screen?screen_name=Membership', [home, { name: 'Membership' }]],
  ['start-checkin', [home, { name: 'CheckinsV2', params: { origin: 'deeplink' } }]],
  ['community', [tab('Community')]],
  ['community-group/7', [tab('Community'), { name: 'Community.Group', params: { groupId: '7' } }]],
  [
    'open-food-details?id=9',
    [home, { name: 'SearchStack', params: { screen: 'FoodDetails', params: { foodId: '9' } } }],
  ],
])('after kiv://%s, the member can go back to the home tabs', (link, routes) => {
  expect(openLink(`kiv://${link}`)).toEqual([routes]);
});

it('links lead a member without access only to the `AccessDenied` screen', () => {
  store.dispatch(setUser({ ...member, app_access_status: 'Deny' } as unknown as MemberProfile));
  expect(openLink('kiv://open-meal-planning')).toEqual([[{ name: 'AccessDenied' }]]);
});

it('links to developer screens only work for testers', () => {
  const link = 'kiv://open-screen?screen_name=DevUserState';
  expect(openLink(link)).toEqual([]);
  store.dispatch(setUser({ ...member, user_type: 'tester' } as unknown as MemberProfile));
  expect(openLink(link)).toEqual([[home, { name: 'DevUserState' }]]);
});

it('the link of a reminder asks about the day of the reminder, unless that is too long ago', () => {
  const eventType = { key: 'REFLECT_BIOLOGY_TASK' };
  const question = { id: '7', name: 'Reflect', contentType: 'task', eventType, icon: { url: '' } } as const;
  store.dispatch(setTimelineContent([question]));
  const openReminder = (minutesAgo: number) =>
    openLink('kiv://open-reflect-biology', subMinutes(new Date(), minutesAgo));
  expect(openReminder(1651)).toEqual([]);
  expect(openReminder(1650)).toEqual([[home, tab('JournalScreen')], 'ReflectOnBiology']);
});

it('a link opens a task even if the tasks haven’t loaded yet', async () => {
  await startBackend('tessa');
  expect(openLink('kiv://open-timeline-task?event_key=SETUP_STOOL_SAMPLE')).toEqual([
    [home, tab('JournalScreen')],
  ]);
  await waitFor(() => expect(dispatched).toHaveLength(1));
  expect(dispatched.pop()?.payload.name).toBe('GutHealthTestScanInstructions');
});

it.each([
  ['the diary', 'open-screen?screen_name=JournalScreen'],
  ['the check of the sensor', 'open-check-blood-sugar-sensor'],
  ['any other task', 'open-screen?screen_name=MailBloodSample'],
])('a link opens %s for today, whatever day the diary shows', (_, link) => {
  store.dispatch(updateViewingDate(addDays(new Date(), 1)));
  openLink(`kiv://${link}`);
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(true);
});

it('reports a link that isn’t a URL', () => {
  expect(openLink('open-meal-planning')).toEqual([]);
  expect(getCrashReports()).toMatchObject([{ title: 'Deeplink Error' }]);
});

it('links that arrive are stored until they are opened, except those with a sign-in token', () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const { result } = renderHook(() => {
    useParkLinks();
    return useUnhandledDeeplink().unhandledUrl?.url;
  });
  const hear = (url: string) => act(() => listen.mock.lastCall?.[1]({ url }));
  hear('kiv://google-account#id_token=secret');
  expect(result.current).toBeUndefined();
  hear('kiv://open-meal/7');
  expect(result.current).toBe('kiv://open-meal/7');
});

it('a link opens the community at once, then the post, unless the post is gone or the member has moved on', async () => {
  await startBackend('rosa');
  const { getPosts } = socialGatewayEndpoints.endpoints;
  const { pages } = await store
    .dispatch(getPosts.initiate({ groupId: 'plant_count', sort: 'LATEST_PUBLISHED_FIRST' }))
    .unwrap();
  const { id: postId, group_id: groupId } = pages[0]![0]!;

  const community = tab('Community');
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [community] } as never);
  const inView = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(community as never);
  expect(openLink(`kiv://community-post/${postId}`)).toEqual([[community]]);
  await waitFor(() => expect(dispatched).toHaveLength(1));
  expect(dispatched.pop()?.payload.routes).toMatchObject([
    community,
    { name: 'Community.Group', params: { groupId } },
    { name: 'Community.ViewPost', params: { postId, post: { id: postId } } },
  ]);

  inView.mockReturnValue({ name: 'Community.PostEditor' } as never);
  openLink(`kiv://community-post/${postId}`);
  await waitFor(() => expect(inView).toHaveBeenCalledTimes(2));
  expect(dispatched).toEqual([]);

  expect(openLink('kiv://community-comment/no-such-comment')).toEqual([[community]]);
  await waitFor(() => expect(getCrashReports().at(-1)?.title).toBe('Deeplink Error'));
  expect(dispatched).toEqual([]);
});
