import { act, render, renderHook } from '@testing-library/react';
import { retryFailed } from 'design-system/base/second-chance';
import { memo } from 'react';

import { useNewestAnswer } from './use-newest-answer';

it('returns the answer to the newest question, even if others arrive late or not at all', async () => {
  const asked: { question: string; answer: (text?: string) => void }[] = [];
  const ask = (question: string) =>
    new Promise<string | undefined>((answer) => void asked.push({ question, answer }));
  const { result, rerender } = renderHook(({ question }) => useNewestAnswer(question, ask), {
    initialProps: { question: 'rice' },
  });
  const answer = (index: number, text?: string) => act(async () => asked[index]?.answer(text));

  rerender({ question: 'beans' });
  await answer(1, 'beans score 90');
  await answer(0, 'rice scores 40');
  expect(result.current).toMatchObject({ currentData: 'beans score 90', isFetching: false });

  rerender({ question: 'tofu' });
  const last = { data: 'beans score 90', currentData: undefined };
  expect(result.current).toMatchObject({ ...last, isFetching: true });
  await answer(2);
  expect(result.current).toMatchObject({ ...last, isFetching: false });

  act(() => result.current.refetch());
  expect(result.current.isFetching).toBe(true);
  await answer(3, 'tofu scores 80');
  expect(result.current.currentData).toBe('tofu scores 80');
  expect(asked.map(({ question }) => question)).toEqual(['rice', 'beans', 'tofu', 'tofu']);
});

it('asks again at every second chance, however often it has failed', async () => {
  jest.useFakeTimers();
  const ask = jest.fn(() => Promise.reject(new Error('Offline')));
  const Answer = memo(function Answer() {
    useNewestAnswer('rice', ask);
    return null;
  });
  render(<Answer />);
  for (const times of [1, 2, 3]) {
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(ask).toHaveBeenCalledTimes(times);
    retryFailed();
    await act(() => jest.runAllTimersAsync());
  }
  jest.useRealTimers();
});
