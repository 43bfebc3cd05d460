import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect, useState } from 'react';

import { Showcase } from '../../gallery/Showcase';
import { DSSegmentedProgressBar } from './DSSegmentedProgressBar';

const meta = {
  title: 'Progress/DSSegmentedProgressBar',
  component: DSSegmentedProgressBar,
  args: { progressSegments: [1, 1, 0.5, 0] },
} satisfies Meta<typeof DSSegmentedProgressBar>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'not begun': <DSSegmentedProgressBar progressSegments={[0, undefined, 0]} />,
        done: <DSSegmentedProgressBar progressSegments={[1.4, 1, 1]} />,
        'high, with other colours': (
          <DSSegmentedProgressBar
            {...args}
            height={12}
            indicatorRadius={4}
            foregroundColor="secondaryBrandDefault"
            backgroundColor="surfaceSecondary"
          />
        ),
      }}
    />
  ),
};

/** Fills the segments one after another. */
export const Running: Story = {
  render: function RunningBar() {
    const [time, setTime] = useState(0);
    useEffect(() => {
      const ticking = setInterval(() => setTime((before) => (before + 0.02) % 4), 100);
      return () => clearInterval(ticking);
    }, []);
    return (
      <DSSegmentedProgressBar progressSegments={[0, 1, 2, 3].map((start) => Math.max(0, time - start))} />
    );
  },
};
