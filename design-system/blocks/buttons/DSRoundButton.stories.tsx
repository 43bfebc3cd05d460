import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { buttonSizesMap, buttonStylesMap, DSRoundButton, type DSRoundButtonProps } from './DSRoundButton';

const meta = {
  title: 'Buttons/DSRoundButton',
  component: DSRoundButton,
  args: { variant: 'quinary', size: 'm', iconName: 'CloseSmall', accessibilityLabel: 'Close' },
} satisfies Meta<typeof DSRoundButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const sizes = Object.keys(buttonSizesMap) as DSRoundButtonProps['size'][];
const variants = Object.keys(buttonStylesMap) as DSRoundButtonProps['variant'][];

export const VariantsAndSizes: Story = {
  render: (args) => (
    <Showcase
      states={Object.fromEntries(
        variants.map((variant) => [
          variant,
          <DSRow key={variant} style={{ alignItems: 'center', gap: 12 }}>
            {sizes.map((size) => (
              <DSRoundButton key={size} {...args} variant={variant} size={size} />
            ))}
          </DSRow>,
        ]),
      )}
    />
  ),
};
