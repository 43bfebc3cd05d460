import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Touchable } from '../../base/Touchable';
import { DSExpandableImage } from './DSExpandableImage';
import { FullScreenImage } from './FullScreenImage';

const PHOTO = 'https://kiv.test/photo.jpg';

test('can be opened only once its size is known', async () => {
  const { container } = render(<DSExpandableImage source={{ uri: PHOTO }} />);
  expect(screen.queryByRole('button')).toBeNull();

  const image = container.querySelector('img')!;
  Object.defineProperties(image, { naturalWidth: { value: 1200 }, naturalHeight: { value: 800 } });
  fireEvent.load(image);
  const button = screen.getByRole('button', { name: 'Tap to expand' });
  await waitFor(() => expect(button.querySelector('svg')).not.toBeNull());
});

test('shows an icon instead of the loader if the picture fails to load', async () => {
  const { container } = render(<DSExpandableImage source={{ uri: PHOTO }} />);
  fireEvent.error(container.querySelector('img')!);
  await waitFor(() => expect(container.querySelector('svg')).not.toBeNull());
});

test("a press on the full-screen picture doesn't press the card around it", () => {
  const openCard = jest.fn();
  render(
    <Touchable onPress={openCard}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <FullScreenImage source={{ uri: PHOTO }} aspectRatio={1} isOpen onClose={jest.fn()} />
      </SafeAreaInsetsContext>
    </Touchable>,
  );
  fireEvent.click(document.querySelector('img')!);
  expect(openCard).not.toHaveBeenCalled();
});
