import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { takeASecond, variants } from '../../gallery/control-choices';
import { DSText } from '../text/DSText';
import { DSButtonBase } from './DSButtonBase';

const meta = {
  title: 'Design System/Components/Button Base',
  component: DSButtonBase,
  args: { variant: 'default', isDisabled: false, children: () => null },
  argTypes: {
    variant: { control: 'radio', options: variants, description: 'Button variant' },
    isDisabled: { control: 'boolean', description: 'Disables the button' },
  },
} satisfies Meta<typeof DSButtonBase>;

export default meta;

export const Playground: StoryObj<typeof meta> = {
  render: (args) => (
    <DSButtonBase {...args} onPress={takeASecond}>
      {({ typography, typographyColor }) => (
        <DSText typography={typography} color={typographyColor}>
          {args.isDisabled ? 'Disabled' : 'Click Me'}
        </DSText>
      )}
    </DSButtonBase>
  ),
};
