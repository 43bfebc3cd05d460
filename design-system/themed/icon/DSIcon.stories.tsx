import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Themed } from '../../gallery/Themed';
import { DSRow } from '../../base/DSRow';
import { DSIcon, type ThemedIconSize } from './DSIcon';

const sizes: ThemedIconSize[] = ['2XS', 'XS', 'S', 'M', 'L', 'XL', '2XL'];

const meta = {
  title: 'Themed/DSIcon',
  component: DSIcon,
  parameters: { layout: 'fullscreen' },
  args: { name: 'Apple' },
} satisfies Meta<typeof DSIcon>;

export default meta;

export const Default: StoryObj<typeof meta> = {
  render: (args) => (
    <Themed>
      <DSRow style={{ alignItems: 'center', gap: 8 }}>
        {sizes.map((size) => (
          <DSIcon key={size} {...args} size={size} />
        ))}
      </DSRow>
    </Themed>
  ),
};
