import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Themed } from '../../gallery/Themed';
import { DSRow } from '../../base/DSRow';
import { DSLoadingSpinner } from '../icon/DSLoadingSpinner';
import { DSButton } from './DSButton';
import { DSIconButton } from './DSIconButton';

const meta = {
  title: 'Themed/DSButton',
  component: DSButton,
  parameters: { layout: 'fullscreen' },
  args: {
    text: 'Search',
    leftIconName: 'Search',
    // Busy for two seconds after a press.
    onPress: () => new Promise((resolve) => setTimeout(resolve, 2000)),
  },
  decorators: [
    (Story) => (
      <Themed>
        <Story />
      </Themed>
    ),
  ],
} satisfies Meta<typeof DSButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const VariantsAndSizes: Story = {
  args: { shouldExpand: false },
  render: (args) => (
    <>
      {(['default', 'primary', 'accent'] as const).map((variant) => (
        <DSRow key={variant} style={{ alignItems: 'center', flexWrap: 'wrap', gap: 8 }}>
          <DSButton {...args} variant={variant} size="L" />
          <DSButton {...args} variant={variant} size="M" leftIconName={undefined} rightIconName="Plus" />
          <DSButton {...args} variant={variant} size="S" />
        </DSRow>
      ))}
      <DSButton {...args} variant="primary" isDisabled />
    </>
  ),
};

export const IconButtons: Story = {
  render: () => (
    <DSRow style={{ alignItems: 'center', gap: 8 }}>
      {(['S', 'M', 'L'] as const).map((size) => (
        <DSIconButton key={size} iconName="Plus" accessibilityLabel="Add" variant="accent" size={size} />
      ))}
      <DSLoadingSpinner />
    </DSRow>
  ),
};
