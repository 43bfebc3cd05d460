import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { textControls, typeStyles } from '../../gallery/control-choices';
import { DSText } from './DSText';

const meta = {
  title: 'Design System/Components/Text',
  component: DSText,
  args: { typography: typeStyles[0]!, children: 'The quick brown fox jumps over the lazy dog...' },
  argTypes: { ...textControls, numberOfLines: { control: 'number' } },
} satisfies Meta<typeof DSText>;

export default meta;
type Story = StoryObj<typeof meta>;

export const AllTypefaces: Story = {
  name: 'All Typefaces',
  parameters: { controls: { exclude: ['children', 'typography'] } },
  render: (args) => (
    <View style={{ gap: 18 }}>
      {typeStyles.map((name) => (
        <DSText key={name} {...args} typography={name}>
          {name}
        </DSText>
      ))}
    </View>
  ),
};

export const Playground: Story = {
  name: 'Playground',
  render: (args) => (
    <View style={{ alignItems: 'center' }}>
      <DSText {...args} />
    </View>
  ),
};
