import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import avocado from 'assets/images/food/avocado.webp';

import { DSRow } from '../../base/DSRow';
import { DSMiniFoodItem } from './DSMiniFoodItem';

const meta = {
  title: 'Lists/DSMiniFoodItem',
  component: DSMiniFoodItem,
  args: { title: 'Avocado', imageUrl: String(avocado), score: 92 },
} satisfies Meta<typeof DSMiniFoodItem>;

export default meta;

export const Default: StoryObj<typeof meta> = {
  render: (args) => (
    <DSRow style={{ flexWrap: 'wrap', gap: 12 }}>
      <DSMiniFoodItem {...args} />
      <DSMiniFoodItem {...args} title="Avocado on rye bread with seeds" score={74} />
      <DSMiniFoodItem {...args} title="Water" score={undefined} />
    </DSRow>
  ),
};
