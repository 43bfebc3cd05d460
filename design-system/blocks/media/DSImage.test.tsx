import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { giveSecondChance } from '../../base/second-chance';
import { DSImage } from './DSImage';

const picture = () => document.querySelector('img');

test.each([
  ['https://kiv.test/plant.svg', 'contain'],
  ['https://kiv.test/plant.SVG', 'cover'],
  ['https://kiv.test/plant.svg?size=2', 'cover'],
])('%s fits its box by "%s"', (uri, fit) => {
  render(<DSImage source={{ uri }} />);
  expect(picture()?.src).toBe(uri);
  expect(picture()?.style.objectFit).toBe(fit);
});

test('fetches nothing while its caller still loads, and is passed by in silence without a label', () => {
  const source = { uri: 'https://kiv.test/plant.png' };
  const { rerender } = render(<DSImage source={source} isLoading />);
  expect(picture()).toBeNull();
  rerender(<DSImage source={source} />);
  expect(screen.getByAltText('')).toBe(picture());
});

test('what failed comes with the next chance', async () => {
  render(<DSImage source={{ uri: 'https://kiv.test/plant.png' }} />);
  fireEvent.error(picture()!);
  expect(picture()).toBeNull();
  giveSecondChance();
  await waitFor(() => expect(picture()).not.toBeNull());
});
