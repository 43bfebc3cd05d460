import { act, cleanup, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { Meal } from '~/domain/meal/meal';
import { settings } from '~/platform/settings';
import { parkLink } from '~/shared/deep-links/parked-link';
import { setViewMeal } from '~/store/slices/meal-logging';
import { store } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { openApp, PATIENCE, signInAs } from './open-app';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const placeNow = () => navigationRef.getCurrentRoute()?.name;

test('a link leaves an unsaved meal or a form only if the member confirms', async () => {
  await signInAs('rosa');
  const { press } = await openApp();
  await screen.findByLabelText('Diary', {}, PATIENCE);
  const banana = { id: 'banana', food: { id: 'banana', name: 'Banana' }, quantity: '100', unit: 'g' };
  const dishes = [{ id: 'snack', name: 'Snack', serves: 1, servings: [banana as never] }];
  await act(async () => {
    store.dispatch(setViewMeal(new Meal({ dishes }).serialize()));
    navigationRef.navigate('SearchStack', { screen: 'AddMeal', flow: 'meal-logging' });
  });
  await screen.findByLabelText('Meal name', {}, PATIENCE);

  const tapLink = (link = 'open-meal/another') => act(async () => parkLink(`kiv://${link}`));
  await tapLink('open-intercom-article?id=1000009');
  expect(screen.queryByText('Stay')).toBeNull();
  await tapLink();
  await press(await screen.findByText('Stay'));
  expect(placeNow()).toBe('AddMeal');
  await tapLink();
  await press(await screen.findByText('Leave'));
  await waitFor(() => expect(placeNow()).toBe('OpenSharedMeal'));

  const url = 'https://forms.test/';
  for (const form of [
    { name: 'Lesson', params: { url, participantEventKey: 'COMPLETE_HEALTH_ASSESSMENT' } },
    { name: 'FeedbackForm', params: { typeformUrl: url } },
  ] as const) {
    await act(async () => navigationRef.resetRoot({ routes: [{ name: 'HomeTabs' }, form] }));
    await tapLink();
    await press(await screen.findByText('Stay'));
    expect(placeNow()).toBe(form.name);
  }
  await cleanup();
});

test('a link in an article opens outside the app, and the article stays open', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await signInAs('rosa');
  await openApp();
  await screen.findByLabelText('Diary', {}, PATIENCE);
  const url = `${settings.websiteHost}/learn/app/thirty-plants-a-week`;
  const article = { name: 'AcademyArticle', params: { url, topNavigationTitle: 'Articles' } } as const;
  await act(async () => navigationRef.resetRoot({ routes: [{ name: 'HomeTabs' }, article] }));
  await screen.findByText('Articles', {}, PATIENCE);

  const { onShouldStartLoadWithRequest } = jest.mocked(WebView).mock.lastCall![0] as WebViewProps;
  const links = [`${settings.websiteHost}/about`, 'https://elsewhere.test/'];
  // Android doesn't set `isTopFrame`.
  const mayLoad = (address: string) => onShouldStartLoadWithRequest!({ url: address } as never);
  expect([url, ...links].map(mayLoad)).toEqual([true, false, false]);
  const film = { url: 'https://films.test/', isTopFrame: false };
  expect(onShouldStartLoadWithRequest!(film as never)).toBe(true);
  expect(openURL.mock.calls).toEqual(links.map((link) => [link]));
  await cleanup();
});

test('after the app was closed, another link opens its own screen', async () => {
  await signInAs('frank');
  for (const name of ['StreakHistory', 'PlantsCounter']) {
    const link = jest.spyOn(Linking, 'getInitialURL');
    link.mockResolvedValue(`kiv://open-screen?screen_name=${name}`);
    await openApp();
    await waitFor(() => expect(placeNow()).toBe(name), PATIENCE);
    await cleanup();
    // Otherwise, this link would also open in the second try of a failed test.
    link.mockRestore();
  }
});
