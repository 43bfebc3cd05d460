import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { RightActionView } from './RightActionView';

const meta = {
  title: 'Lists/RightActionView',
  component: RightActionView,
  args: { iconName: 'Bin', accessibilityLabel: 'Delete', onPress: () => {} },
} satisfies Meta<typeof RightActionView>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {
  render: (args) => (
    <DSRow>
      <RightActionView {...args} backgroundColor={DSColors.surfaceSecondary} borderRight />
      <RightActionView {...args} iconName="Share" text="Share" paddingHorizontal={16} />
    </DSRow>
  ),
};
