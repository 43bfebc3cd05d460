import { calculateFeedbackType } from './feedback-type';

test.each([
  [undefined, 'none'],
  [null, 'none'],
  [-0.6, 'none'],
  [-0.4, 'bad'],
  [0, 'bad'],
  [24.4, 'bad'],
  [24.5, 'poor'],
  [49.5, 'good'],
  [74.4, 'good'],
  [74.5, 'excellent'],
  [100, 'excellent'],
])('a score of %p is %s', (score, expected) => {
  expect(calculateFeedbackType(score)).toBe(expected);
});
