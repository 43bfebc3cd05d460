import { act, fireEvent, render, screen } from '@testing-library/react';

import { DSFeedback } from './DSFeedback';
import { ThumbsFeedbackOptions } from './thumbs-feedback-options';

const texts = {
  inCompleteLabelTranslationString: 'Helpful?',
  thankYouTranslationString: 'Thank you',
  helpUsTranslationString: 'Help us',
  giveFeedbackTranslationString: 'Tell us more',
  thumbsUpAccessibilityLabel: 'Yes',
  thumbsDownAccessibilityLabel: 'No',
  closeAccessibilityLabel: 'Close',
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('appears by itself, disappears after a thumbs up, and comes back until the answer is saved', async () => {
  const onThumbsPressed = jest.fn();
  const onFeedbackShown = jest.fn();
  const onFeedbackHidden = jest.fn();
  const props = { ...texts, onThumbsPressed, onFeedbackShown, onFeedbackHidden };
  const { rerender } = render(<DSFeedback {...props} hasProvidedFeedback={false} />);
  await pass(1999);
  expect(onFeedbackShown).not.toHaveBeenCalled();

  await pass(1);
  press('Yes');
  expect(onThumbsPressed.mock.calls).toEqual([[ThumbsFeedbackOptions.positive]]);
  expect(onFeedbackHidden).toHaveBeenCalledTimes(1);

  await pass(2000);
  expect(onFeedbackShown).toHaveBeenCalledTimes(2);
  screen.getByText('Thank you');

  rerender(<DSFeedback {...props} hasProvidedFeedback />);
  await pass(10_000);
  expect(onFeedbackHidden).toHaveBeenCalledTimes(2);
  expect(onFeedbackShown).toHaveBeenCalledTimes(2);
});

test('asks for more feedback after a thumbs down', async () => {
  const onMoreFeedbackPress = jest.fn();
  const onFeedbackHidden = jest.fn();
  const props = { ...texts, onThumbsPressed: jest.fn(), onMoreFeedbackPress, onFeedbackHidden };
  render(<DSFeedback {...props} hasProvidedFeedback={false} />);
  await pass(2000);

  press('No');
  await pass(5000);
  expect(onFeedbackHidden).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();

  press('Tell us more');
  await pass(100);
  expect(onMoreFeedbackPress).toHaveBeenCalledTimes(1);
  expect(onFeedbackHidden).toHaveBeenCalledTimes(1);
});
