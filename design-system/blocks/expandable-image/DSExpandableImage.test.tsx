import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { DSExpandableImage } from './DSExpandableImage';

test('can be opened only once its size is known', async () => {
  const { container } = render(<DSExpandableImage source={{ uri: 'https://kiv.test/photo.jpg' }} />);
  expect(screen.queryByRole('button')).toBeNull();

  const image = container.querySelector('img')!;
  Object.defineProperties(image, { naturalWidth: { value: 1200 }, naturalHeight: { value: 800 } });
  fireEvent.load(image);
  const button = screen.getByRole('button', { name: 'Tap to expand' });
  await waitFor(() => expect(button.querySelector('svg')).not.toBeNull());
});
