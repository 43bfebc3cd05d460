import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { createStore } from '~/store/store';

import { StoryVideoPage } from './StoryVideoPage';

it('after a lost connection, a film continues where it stopped, or where the member moves it', async () => {
  const { prototype } = HTMLMediaElement;
  jest.spyOn(prototype, 'play').mockResolvedValue();
  // Browsers start again at the beginning.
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

it.each([
  { film: 'that loads now', isLoaded: false },
  { film: 'that was loaded before anybody listened', isLoaded: true },
])('starts a film $film at the given position, even in Safari', async ({ isLoaded }) => {
  const { prototype } = HTMLMediaElement;
  jest.spyOn(prototype, 'play').mockResolvedValue();
  const readyState = jest.spyOn(prototype, 'readyState', 'get').mockReturnValue(isLoaded ? 4 : 0);
  const move = jest.spyOn(prototype, 'currentTime', 'set').mockClear();
  await openScreen({
    store: createStore(),
    name: 'TestDayVideo',
    screen: function Film() {
      return <StoryVideoPage url="https://films.test/start.mp4" shouldPlay startPosition={7} />;
    },
  });
  if (!isLoaded) {
    expect(move).not.toHaveBeenCalledWith(7);
    readyState.mockReturnValue(4);
    fireEvent.canPlay(document.querySelector('video')!);
  }
  await waitFor(() => expect(move).toHaveBeenCalledWith(7));
});
