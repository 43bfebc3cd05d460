import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { buttonSizes, variants } from '../../gallery/control-choices';
import { InScrollView } from '../../gallery/InScrollView';
import { themedIconNames } from '../icon/icon-map';
import { DSText } from '../text/DSText';
import { DSButton } from './DSButton';

const iconName = { control: 'select', options: [undefined, ...themedIconNames] } as const;

const meta = {
  title: 'Design System/Components/Button',
  component: DSButton,
  decorators: [InScrollView],
  args: {
    variant: 'primary',
    size: 'M',
    text: 'Continue',
    leftIconName: 'Plus',
    rightIconName: 'Plus',
    isDisabled: false,
    shouldExpand: true,
  },
  argTypes: {
    variant: { control: 'inline-radio', options: variants },
    size: { control: 'inline-radio', options: buttonSizes },
    text: { control: 'text' },
    leftIconName: iconName,
    rightIconName: iconName,
    isDisabled: { control: 'boolean' },
    shouldExpand: {
      control: 'boolean',
      description: 'If true, the button will expand to fill the available space',
    },
    onPress: { action: 'onPress' },
  },
} satisfies Meta<typeof DSButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Playground: Story = {};

export const VariantsMatrix: Story = {
  parameters: { controls: { exclude: ['variant', 'shouldExpand', 'size'] } },
  render: ({ isDisabled, leftIconName, rightIconName, onPress }) => (
    <View style={{ gap: 16 }}>
      {variants.map((variant) => (
        <View key={variant} style={{ gap: 8 }}>
          <DSText typography="titleS">{`Variant: ${variant}`}</DSText>
          {buttonSizes.map((size) => (
            <DSButton
              key={size}
              text={`${size} Button`}
              {...{ variant, size, isDisabled, leftIconName, rightIconName, onPress }}
            />
          ))}
        </View>
      ))}
    </View>
  ),
};
