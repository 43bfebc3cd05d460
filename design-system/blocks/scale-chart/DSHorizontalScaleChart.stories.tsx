import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSHorizontalScaleChart, type Band } from './DSHorizontalScaleChart';

const bands: Band[] = [
  { start: 0, end: 25, color: 'scoresBad', label: 'Bad' },
  { start: 25, end: 50, color: 'scoresPoor', label: 'Poor' },
  { start: 50, end: 75, color: 'scoresGood', label: 'Good' },
  { start: 75, end: 100, color: 'scoresExcellent', label: 'Excellent' },
];

const facts: Band[] = [
  { start: 0, end: 2, color: 'scoresBad', label: 'Very low' },
  { start: 2, end: 4, color: 'scoresPoor', label: 'Low' },
  { start: 4, end: 6, color: 'scoresAverage', label: 'Medium' },
  { start: 6, end: 8, color: 'scoresGood', label: 'High' },
  { start: 8, end: 10, color: 'scoresExcellent', label: 'Very high' },
];

const meta = {
  title: 'Scores/DSHorizontalScaleChart',
  component: DSHorizontalScaleChart,
  args: { bands, value: 62, label: '62 points' },
  argTypes: { value: { control: { type: 'range', min: -10, max: 130 } } },
} satisfies Meta<typeof DSHorizontalScaleChart>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const unnamedBands = bands.map(({ start, end, color }) => ({ start, end, color }));

export const Values: Story = {
  render: (args) => (
    <Showcase
      states={{
        'at the start': <DSHorizontalScaleChart {...args} value={0} />,
        'at the end': <DSHorizontalScaleChart {...args} value={100} />,
        'beyond the end': <DSHorizontalScaleChart {...args} value={120} label="120 points" />,
        'below the start': <DSHorizontalScaleChart {...args} value={-3} />,
        'bands without names': <DSHorizontalScaleChart {...args} bands={unnamedBands} value={25} />,
        'five bands': <DSHorizontalScaleChart bands={facts} value={5} label="Medium fibre" />,
      }}
    />
  ),
};
