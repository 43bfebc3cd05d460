import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { CreamGround } from '../../gallery/CreamGround';
import { DSRow } from '../../base/DSRow';
import { DSCardItem } from './DSCardItem';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13 10"><path fill="#c7e1d9" d="M0 0h13v10H0z"/><circle cx="6.5" cy="5" r="3.5" fill="#e6b940"/></svg>',
)}`;

const meta = {
  title: 'Food/DSCardItem',
  component: DSCardItem,
  parameters: { layout: 'fullscreen' },
  args: {
    size: 'large',
    title: 'Roasted squash with lentils, feta and pumpkin seeds',
    subtitle: '35 min',
    imageUrl: picture,
    score: 82,
    onPress: () => {},
    topRightButtonsProps: [{ variant: 'quaternary', iconName: 'Heart', accessibilityLabel: 'Favourite' }],
  },
  decorators: [CreamGround],
} satisfies Meta<typeof DSCardItem>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Small: Story = {
  render: (args) => (
    <DSRow style={{ flexWrap: 'wrap', gap: 16 }}>
      <DSCardItem {...args} size="small" />
      <DSCardItem {...args} size="small" title="Porridge" hasOutline />
      <DSCardItem {...args} size="small" imageUrl={undefined} score={null} variant="containerLess" />
      <DSCardItem {...args} size="small" isLoading />
    </DSRow>
  ),
};
