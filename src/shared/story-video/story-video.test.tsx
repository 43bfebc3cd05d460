import { act, fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { StoryVideoPage } from './StoryVideoPage';

it('goes on where the connection broke, or from where the member takes the film then', async () => {
  const { prototype } = HTMLMediaElement;
  jest.spyOn(prototype, 'play').mockResolvedValue();
  jest.spyOn(prototype, 'pause').mockReturnValue();
  // A browser begins anew.
  const load = jest.spyOn(prototype, 'load').mockImplementation(() => {
    film.currentTime = 0;
  });
  const { store } = await startBackend('tessa');
  await openScreen({
    store,
    name: 'TestDayVideo',
    screen: function Film() {
      return <StoryVideoPage url="https://films.test/start.mp4" shouldPlay />;
    },
  });
  const film = document.querySelector('video')!;
  Object.defineProperties(film, { currentTime: { value: 0, writable: true }, duration: { value: 100 } });
  const breakOff = () => act(() => void fireEvent.error(film));

  film.currentTime = 40;
  breakOff();
  await userEvent.click(screen.getByTestId('play-pause-button'));
  expect(film.currentTime).toBe(40);

  fireEvent.canPlay(film);
  breakOff();
  load.mockClear();
  fireEvent.keyDown(screen.getByRole('slider'), { key: 'End' });
  expect(load).toHaveBeenCalled();
  expect(film.currentTime).toBe(100);
});
