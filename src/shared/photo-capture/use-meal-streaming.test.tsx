import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { startInteraction } from '~/platform/deferred-work';
import { openEventStream } from '~/platform/event-stream';
import { selectIsMealLoading } from '~/store/slices/core-loop';
import { initMealFromPartialDish, resetPhotographedMeal } from '~/store/slices/core-loop-meal-logging';
import { createStore } from '~/store/store';

import { useMealStreaming } from './use-meal-streaming';

jest.mock('~/platform/event-stream', () => ({ openEventStream: jest.fn(() => jest.fn()) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Store = ReturnType<typeof createStore>;

/** Starts a recognition. `heard` contains the calls of its listener. */
async function startRecognition() {
  const store = createStore();
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Lunch' }));
  const { result } = renderHook(useMealStreaming, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const heard: string[] = [];
  await act(() =>
    result.current.streamHandler({
      params: { imageUrl: 'photo.jpg', photoId: 'photo', country: 'GB' },
      onTitleReceived: (title) => heard.push(title),
      onIngredientsReceived: (meal) => heard.push(JSON.stringify(meal)),
      onError: (error) => heard.push(String(error)),
    }),
  );
  const [, , stream] = jest.mocked(openEventStream).mock.lastCall!;
  return { store, heard, stream, isLoading: () => selectIsMealLoading(store.getState()) };
}

test('events that arrive during a screen animation are passed on after it, in the same order', async () => {
  const { heard, stream, isLoading } = await startRecognition();
  const comeToRest = startInteraction();
  stream.onEvent({ name: 'title', data: 'Soup' });
  stream.onEvent({ name: 'meal', data: '{"id":"1"}' });
  stream.onEnd();
  jest.advanceTimersByTime(100);
  expect(heard).toEqual(['Soup']);
  expect(isLoading()).toBe(true);

  comeToRest();
  jest.advanceTimersByTime(100);
  expect(heard).toEqual(['Soup', '{"id":"1"}']);
  expect(isLoading()).toBe(false);
});

test('a recognition without further events ends after a while, so that the meal can be logged', async () => {
  const { heard, stream, isLoading } = await startRecognition();
  stream.onEvent({ name: 'title', data: 'Soup' });
  jest.advanceTimersByTime(100_000);
  expect(heard).toEqual(['Soup', 'StreamError: Stream error occurred']);
  expect(isLoading()).toBe(false);
});

test.each([
  ['its meal', ({ dispatch }: Store) => void dispatch(resetPhotographedMeal())],
  ['the member’s session', ({ end }: Store) => end()],
])('a recognition ends together with %s', async (_, drop) => {
  const { store, heard, stream } = await startRecognition();
  stream.onEvent({ name: 'title', data: 'Soup' });
  stream.onEvent({ name: 'meal', data: '{"id":"1"}' });
  drop(store);
  jest.advanceTimersByTime(100);
  expect(heard).toEqual(['Soup']);
  expect(jest.mocked(openEventStream).mock.results.at(-1)?.value).toHaveBeenCalled();
});
