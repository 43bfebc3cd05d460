import { subDays, subHours, subMinutes, subSeconds } from 'date-fns';

import type { CommunityGroup } from '~/services/social-gateway/types';

import { categoriseCommunityGroups } from '../home/categories';
import { getCommunityAvatarColour } from './CommunityAvatar';
import { getCommunityPostRecency } from './recency';
import { splitByLinks, splitTextByHighlightAndRegular, toAddress } from './split-text';

test('shows how long ago something was written', () => {
  const now = new Date();
  const dates = [
    subSeconds(now, 30),
    subMinutes(now, -5),
    subMinutes(now, 59),
    subHours(now, 23),
    subDays(now, 6),
    subDays(now, 364),
    subDays(now, 400),
  ];
  expect(dates.map((date) => getCommunityPostRecency(date))).toEqual([
    '< 1m',
    '< 1m',
    '59m ago',
    '23h ago',
    '6d ago',
    '52w ago',
    '1y ago',
  ]);
  expect(getCommunityPostRecency(subHours(now, 2), true)).toBe('2h');
});

test.each([
  ['Hi there! Lovely day.', 'Hi there!'],
  ['Wow!!! Great', 'Wow!!!'],
  ['Just one line', 'Just one line'],
  ['A first line\nand a second. One', ''],
  ['Café. Closed', 'Café. Closed'],
  [`${'long '.repeat(20)}sentence.`, ''],
])('the bold first sentence of %j is %j', (text, boldText) => {
  expect(splitTextByHighlightAndRegular(text)).toEqual({
    boldText,
    regularText: text.slice(boldText.length),
  });
});

test('finds links, and adds a scheme to those without one', () => {
  expect(splitByLinks('See www.kiv.test, or https://a.test/b?c now')).toEqual([
    'See ',
    'www.kiv.test,',
    ' or ',
    'https://a.test/b?c',
    ' now',
  ]);
  expect(toAddress('www.kiv.test')).toBe('http://www.kiv.test');
});

test('the same name always gets the same colour', () => {
  expect(['', 'A', 'abc'].map(getCommunityAvatarColour)).toEqual(['orange', 'pink', 'cream']);
});

test('sorts clubs into categories, without those that are switched off or unknown', () => {
  const ids = ['family', 'snacking', 'study_2024_efficacy_group1', 'gut_health', 'new_one', 'blood_fat'];
  const groups = ids.map((id) => ({ id }) as CommunityGroup);
  const categorised = categoriseCommunityGroups(groups, { study_2024_efficacy_group1: false });
  expect(categorised.map(({ category, groups: clubs }) => [category, ...clubs.map(({ id }) => id)])).toEqual([
    ['internal'],
    ['private'],
    ['goals', 'gut_health'],
    ['interests', 'snacking'],
    ['support', 'blood_fat', 'family'],
  ]);
});
