import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { chipStylesMapBySize, DSChip, type DSChipProps } from './DSChip';

const sizes = Object.keys(chipStylesMapBySize) as DSChipProps['size'][];

const meta = {
  title: 'Chips/DSChip',
  component: DSChip,
  args: { size: 'M', text: 'Vegetarian', unselectedColor: 'surfaceSecondary', onPress: () => {} },
  argTypes: { size: { control: 'select', options: sizes } },
} satisfies Meta<typeof DSChip>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        selected: <DSChip {...args} isSelected />,
        disabled: <DSChip {...args} isDisabled />,
        'icons at both ends': <DSChip {...args} leftIconName="Target" rightIconName="CloseSmall" />,
        'full width': <DSChip {...args} size="XXL" isFullWidth rightIconName="Tick" />,
        'long text': (
          <DSChip {...args} text="Nuts, seeds, beans, lentils and every other pulse that there is" />
        ),
      }}
    />
  ),
};

export const Sizes: Story = {
  render: (args) => (
    <Showcase
      states={Object.fromEntries(
        sizes.map((size) => [
          size,
          <DSRow key={size} style={{ alignItems: 'center', flexWrap: 'wrap', gap: 8 }}>
            <DSChip {...args} size={size} />
            <DSChip {...args} size={size} text="7" />
            <DSChip {...args} size={size} text={undefined} iconName="Plus" accessibilityLabel="Add" />
          </DSRow>,
        ]),
      )}
    />
  ),
};
