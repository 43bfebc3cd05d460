import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSButton } from './DSButton';

// Use this file as a model for other stories. `Default` has controls for every property. The other stories
// compare variants, or show what the controls can't set.
const meta = {
  title: 'Buttons/DSButton',
  component: DSButton,
  args: { variant: 'primary', size: 'xl', text: 'Save meal' },
  argTypes: {
    variant: { control: 'select', options: ['primary', 'secondary', 'tertiary', 'quaternary'] },
    size: { control: 'select', options: ['xs', 's', 'm', 'l', 'xl'] },
    iconPosition: { control: 'inline-radio', options: ['left', 'right'] },
  },
} satisfies Meta<typeof DSButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Variants: Story = {
  render: (args) => (
    <Showcase
      states={{
        primary: <DSButton {...args} variant="primary" iconName="Plus" />,
        secondary: <DSButton {...args} variant="secondary" iconName="Plus" iconPosition="right" />,
        tertiary: <DSButton {...args} variant="tertiary" />,
        quaternary: <DSButton {...args} variant="quaternary" />,
        disabled: <DSButton {...args} isDisabled />,
      }}
    />
  ),
};

export const Sizes: Story = {
  args: { shouldFitContainer: false },
  render: (args) => (
    <Showcase
      states={{
        xs: <DSButton {...args} size="xs" text="A" />,
        s: <DSButton {...args} size="s" />,
        m: <DSButton {...args} size="m" />,
        l: <DSButton {...args} size="l" />,
        xl: <DSButton {...args} size="xl" />,
      }}
    />
  ),
};

/** Busy for eight seconds after a press. */
export const Busy: Story = {
  args: { slowText: 'Still saving…', onPress: () => new Promise((resolve) => setTimeout(resolve, 8000)) },
};
