import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { retryFailed } from '../../base/second-chance';
import { DSImage } from './DSImage';

const picture = () => document.querySelector('img');

test.each([
  ['https://kiv.test/plant.svg', 'contain'],
  ['https://kiv.test/plant.SVG', 'cover'],
  ['https://kiv.test/plant.svg?size=2', 'cover'],
])('the picture %s has the object fit "%s"', (uri, fit) => {
  render(<DSImage source={{ uri }} />);
  expect(picture()?.src).toBe(uri);
  expect(picture()?.style.objectFit).toBe(fit);
});

test('loads no picture while isLoading is true, and has an empty alt text without a label', () => {
  const source = { uri: 'https://kiv.test/plant.png' };
  const { rerender } = render(<DSImage source={source} isLoading />);
  expect(picture()).toBeNull();
  rerender(<DSImage source={source} />);
  expect(screen.getByAltText('')).toBe(picture());
});

test('a picture that failed to load is tried again later', async () => {
  render(<DSImage source={{ uri: 'https://kiv.test/plant.png' }} />);
  fireEvent.error(picture()!);
  expect(picture()).toBeNull();
  retryFailed();
  await waitFor(() => expect(picture()).not.toBeNull());
});
