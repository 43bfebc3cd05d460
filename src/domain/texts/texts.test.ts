import { getDescriptor } from './descriptor';
import { formatVideotime } from './video-time';

it('joins facts, and leaves out missing ones but not empty ones', () => {
  expect(getDescriptor('5 min')).toBe('5 min');
  expect(getDescriptor(['5 min', undefined, '', 'Lunch', null])).toBe('5 min ·  · Lunch');
});

it('formats the length of a video', () => {
  expect([5, 59.9, 75, 3725].map((seconds) => formatVideotime(seconds))).toEqual([
    '0:05',
    '0:59',
    '1:15',
    '62:05',
  ]);
  expect(formatVideotime(65, true)).toBe('01:05');
});
