import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSLabel, labelStylesMapByVariant, type DSLabelProps } from './DSLabel';

const variants = Object.keys(labelStylesMapByVariant) as DSLabelProps['variant'][];

const meta = {
  title: 'Chips/DSLabel',
  component: DSLabel,
  args: { variant: 'brand', size: 'm', text: 'New', iconName: 'Star' },
  argTypes: { variant: { control: 'select', options: variants } },
} satisfies Meta<typeof DSLabel>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Variants: Story = {
  render: (args) => (
    <Showcase
      states={{
        ...Object.fromEntries(
          variants.map((variant) => [variant, <DSLabel key={variant} {...args} variant={variant} />]),
        ),
        small: <DSLabel {...args} size="s" />,
        'icon on the right': <DSLabel {...args} iconPosition="right" />,
        'as wide as its parent': <DSLabel {...args} shouldFitContainer />,
      }}
    />
  ),
};
