import { settings } from '~/platform/settings';

import { getDeeplinkFromUrl, getUrlFromDeepLink, type DeepLink } from './deep-links';

const web = `${settings.appLinkHost}/mobile-app`;

it.each([
  ['open-recipe/r1?recipe_name=Green+soup', { path: 'open-recipe', id: 'r1', recipe_name: 'Green soup' }],
  ['open-recipe/r1?id=r2', { path: 'open-recipe', id: 'r2' }],
  ['open-recipe/r1?id=', undefined],
  ['open-meal/', undefined],
  ['community-post/p%201?x=1#top', { path: 'community-post', id: 'p%201' }],
  ['open-food-details/f1', undefined],
  ['open-food-details?id=f1&id=f2', { path: 'open-food-details', id: 'f1' }],
  ['screens?screen_name=JournalScreen', { path: 'open-screen', screen_name: 'JournalScreen' }],
  ['open-timeline-set-meal?set_meal_type=l', { path: 'open-timeline-set-meal', set_meal_type: 'l' }],
  ['open-timeline-set-meal?set_meal_type=x', undefined],
  ['open-timeline-task', undefined],
  [
    'open-check-blood-sugar-sensor?initialMode=1&holdingEnabled=false',
    { path: 'open-check-blood-sugar-sensor', initialMode: 1, holdingEnabled: true },
  ],
  ['open-check-blood-sugar-sensor?initialMode=abc', { path: 'open-check-blood-sugar-sensor' }],
  ['community?utm_source=mail', { path: 'community', utm_source: 'mail' }],
  ['meet-jiv', { path: 'meet-jiv' }],
  ['elsewhere', undefined],
])('reads %s in the same way from app links and web links', (place, link) => {
  expect(getDeeplinkFromUrl(`kiv://${place}`)).toEqual(link);
  expect(getDeeplinkFromUrl(`https://example.test/mobile-app/${place}`)).toEqual(link);
  expect(getDeeplinkFromUrl(`https://example.test/${place}`)).toEqual(link);
});

it.each(['kiv://mobile-app/open-meal/1', 'open-meal/1', '', 'mailto:open-meal'])(
  'finds no link in "%s"',
  (url) => {
    expect(getDeeplinkFromUrl(url)).toBeUndefined();
  },
);

it.each<[DeepLink, string]>([
  [{ path: 'open-screen', screen_name: 'JournalScreen' }, `${web}/open-screen?screen_name=JournalScreen`],
  [{ path: 'open-intercom-article', id: '1000001' }, `${web}/open-intercom-article?id=1000001`],
  [{ path: 'open-meal', id: 'm1' }, `${web}/open-meal/m1`],
  [
    { path: 'open-custom-recipe', id: 'r1', recipe_name: 'Beans & rice' },
    `${web}/open-custom-recipe/r1?recipe_name=Beans+%26+rice`,
  ],
  [{ path: 'open-check-blood-sugar-sensor' }, `${web}/open-check-blood-sugar-sensor`],
])('converts %j to an address and back', (link, url) => {
  expect(getUrlFromDeepLink(link)).toBe(url);
  expect(getDeeplinkFromUrl(url)).toEqual(link);
});
