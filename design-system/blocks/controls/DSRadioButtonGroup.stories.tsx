import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { DSRadioButtonGroup } from './DSRadioButtonGroup';

const meta = {
  title: 'Controls/DSRadioButtonGroup',
  component: DSRadioButtonGroup,
  args: {
    options: [
      { value: 'It is another product' },
      { value: 'The nutrition facts are wrong, or some of them are missing' },
      { value: 'Something else' },
    ],
    selectedValue: 'Something else',
    size: 'L',
    hasDivider: true,
  },
  render: function Group(args) {
    const [selectedValue, setSelectedValue] = useState(args.selectedValue);
    return <DSRadioButtonGroup {...args} selectedValue={selectedValue} onChange={setSelectedValue} />;
  },
} satisfies Meta<typeof DSRadioButtonGroup>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const SmallWithoutDividers: Story = { args: { size: 'S', hasDivider: false } };
