import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { buttonSizes, takeASecond, variants } from '../../gallery/control-choices';
import { themedIconNames } from '../icon/icon-map';
import { DSText } from '../text/DSText';
import { DSIconButton } from './DSIconButton';

const sizes = buttonSizes.toReversed();

const meta = {
  title: 'Design System/Components/Icon Button',
  component: DSIconButton,
  args: {
    iconName: 'Search',
    size: 'M',
    variant: 'primary',
    isDisabled: false,
    accessibilityLabel: 'Icon button',
  },
  argTypes: {
    iconName: { control: 'select', options: themedIconNames },
    size: { control: 'radio', options: sizes },
    variant: { control: 'radio', options: variants },
    isDisabled: { control: 'boolean' },
  },
} satisfies Meta<typeof DSIconButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Playground: Story = {
  render: (args) => (
    <View style={{ alignItems: 'center' }}>
      <DSIconButton {...args} onPress={takeASecond} />
    </View>
  ),
};

export const VariantsMatrix: Story = {
  parameters: { controls: { exclude: ['variant', 'size', 'onPress'] } },
  render: (args) => (
    <View style={{ gap: 16 }}>
      <DSRow>
        <View style={styles.cell} />
        {sizes.map((size) => (
          <View key={size} style={styles.cell}>
            <DSText typography="titleS">{size}</DSText>
          </View>
        ))}
      </DSRow>
      {variants.map((variant) => (
        <DSRow key={variant}>
          <View style={styles.cell}>
            <DSText typography="paragraphBody">{variant}</DSText>
          </View>
          {sizes.map((size) => (
            <View key={size} style={styles.cell}>
              <DSIconButton {...args} size={size} variant={variant} onPress={undefined} />
            </View>
          ))}
        </DSRow>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({ cell: { alignItems: 'flex-start', justifyContent: 'center', width: 80 } });
