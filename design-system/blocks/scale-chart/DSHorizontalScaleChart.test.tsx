import { render, screen } from '@testing-library/react';

import { DSHorizontalScaleChart, type Band } from './DSHorizontalScaleChart';

const bands: Band[] = [
  { start: 0, end: 25, color: 'scoresBad' },
  { start: 25, end: 50, color: 'scoresPoor' },
  { start: 50, end: 100, color: 'scoresExcellent' },
];

test.each([
  [25, 'rgb(255, 191, 25)'],
  [100, 'rgb(152, 171, 2)'],
  [120, 'rgb(152, 171, 2)'],
  [-1, 'rgb(11, 11, 13)'],
])('the value %p takes the colour of its band: %s', (value, color) => {
  render(<DSHorizontalScaleChart bands={bands} value={value} label="62 points" />);
  expect(getComputedStyle(screen.getByText('62 points').parentElement!).backgroundColor).toBe(color);
  expect(screen.getAllByText(/^(0|25|50)$/)).toHaveLength(3);
});
