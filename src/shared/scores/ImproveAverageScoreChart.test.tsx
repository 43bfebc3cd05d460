import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { openScreen } from 'test/open-screen';

import { createStore } from '~/store/store';

import { ImproveAverageScoreChart } from './ImproveAverageScoreChart';

test.each([
  { meanwhile: 'there is none', isLoading: false },
  { meanwhile: 'it is loading again', isLoading: true },
])('the same score appears again after a moment in which $meanwhile', async ({ isLoading }) => {
  let show!: (score?: number) => void;
  const Chart = () => {
    const [score, setScore] = useState<number>();
    show = setScore;
    return <ImproveAverageScoreChart score={score} isScoreLoading={score === undefined && isLoading} />;
  };
  await openScreen({ store: createStore(), name: 'ImproveScreen', screen: Chart });
  for (const score of [80, undefined, 80]) {
    await act(async () => show(score));
    await screen.findByText(score ?? '-');
  }
});
