import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSTextInput } from './DSTextInput';

const meta = {
  title: 'Inputs/DSTextInput',
  component: DSTextInput,
  args: { placeholder: 'Email address', rightButtonType: 'clear' },
} satisfies Meta<typeof DSTextInput>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        empty: (
          <DSTextInput
            {...args}
            iconName="Search"
            contextEnabled
            contextMessage="We never share it"
            linkText="Why?"
          />
        ),
        filled: <DSTextInput {...args} iconName="Search" value="ann@kiv.test" />,
        error: (
          <DSTextInput
            {...args}
            value="ann@kiv"
            error
            contextEnabled
            errorMessage="Please enter a valid email address"
          />
        ),
        success: (
          <DSTextInput {...args} value="ann@kiv.test" success contextEnabled successMessage="Looks good" />
        ),
        'not editable': <DSTextInput {...args} value="ann@kiv.test" editable={false} />,
        'icon button': (
          <DSTextInput
            {...args}
            value="secret"
            secureTextEntry
            rightButtonType="icon"
            rightIconButton={{ iconName: 'Eye', accessibilityLabel: 'Show password' }}
          />
        ),
        multiline: (
          <DSTextInput {...args} placeholder="Your recipe" multiline value={'2 eggs\nA pinch of salt'} />
        ),
      }}
    />
  ),
};
