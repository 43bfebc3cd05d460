import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSLinkButton } from './DSLinkButton';

const meta = {
  title: 'Buttons/DSLinkButton',
  component: DSLinkButton,
  args: { size: 'm', text: 'Contact support' },
} satisfies Meta<typeof DSLinkButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'with icon': <DSLinkButton {...args} iconName="Chat" />,
        underlined: <DSLinkButton {...args} textDecorationLine="underline" shouldFitContainer={false} />,
        disabled: <DSLinkButton {...args} isDisabled />,
      }}
    />
  ),
};
