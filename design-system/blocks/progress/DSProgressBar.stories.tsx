import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { Showcase } from '../../gallery/Showcase';
import { DSProgressBar } from './DSProgressBar';

const meta = {
  title: 'Progress/DSProgressBar',
  component: DSProgressBar,
  args: {
    leftPercentage: 0,
    rightPercentage: 35,
    barColor: 'primaryBrandDefault',
    backgroundBarColor: 'surfaceTertiary',
  },
} satisfies Meta<typeof DSProgressBar>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Labels: Story = {
  args: { height: 8, leftLabelText: 'Level 2', rightLabelText: '35 of 100 points' },
  render: (args) => (
    <Showcase
      states={{
        below: <DSProgressBar {...args} />,
        above: <DSProgressBar {...args} labelPosition="above" verticalSpacing={8} />,
        'only at the right': <DSProgressBar {...args} leftLabelText={undefined} />,
        inline: <DSProgressBar {...args} labelPosition="inline" />,
      }}
    />
  ),
};

/** Gives all labels the width of the widest one, once they are measured. */
export const InLine: Story = {
  render: function Week(args) {
    const [labelWidth, setLabelWidth] = useState(0);
    return (
      <>
        {['Monday', 'Tuesday', 'Wednesday'].map((day, index) => (
          <DSProgressBar
            key={day}
            {...args}
            labelPosition="inline"
            leftLabelText={day}
            leftLabelFixedWidth={labelWidth}
            onLeftLabelLayout={({ nativeEvent }) =>
              setLabelWidth((widest) => Math.max(widest, nativeEvent.layout.width))
            }
            leftPercentage={20 + 10 * index}
            rightPercentage={60 + 20 * index}
          />
        ))}
      </>
    );
  },
};
