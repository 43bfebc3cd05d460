import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { DSQuantityAdjuster } from './DSQuantityAdjuster';

const meta = {
  title: 'Controls/DSQuantityAdjuster',
  component: DSQuantityAdjuster,
  args: { variant: 'secondary', value: 2 },
  render: function Adjuster(args) {
    const [value, setValue] = useState(Number(args.value));
    return (
      <DSRow>
        <DSQuantityAdjuster
          {...args}
          value={value}
          onIncrement={() => setValue(value + 1)}
          onDecrement={() => setValue(Math.max(1, value - 1))}
        />
      </DSRow>
    );
  },
} satisfies Meta<typeof DSQuantityAdjuster>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: () => (
    <Showcase
      states={{
        secondary: (
          <DSRow>
            <DSQuantityAdjuster variant="secondary" value={12} />
          </DSRow>
        ),
        primary: (
          <DSRow style={{ backgroundColor: '#F6F2EC', padding: 8 }}>
            <DSQuantityAdjuster variant="primary" value={11} />
          </DSRow>
        ),
      }}
    />
  ),
};
