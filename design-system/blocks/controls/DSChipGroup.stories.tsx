import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSColors } from '../tokens/colors';
import { DSChipGroup } from './DSChipGroup';

const meta = {
  title: 'Controls/DSChipGroup',
  component: DSChipGroup,
  args: {
    chipData: ['Breakfast', 'Lunch', 'Dinner', 'Snacks', 'Quick and easy'],
    size: 'M',
    initialSelection: ['Lunch'],
    unselectedColor: 'surfaceSecondary',
    multipleSelection: true,
  },
} satisfies Meta<typeof DSChipGroup>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'one row, which scrolls': <DSChipGroup {...args} isHorizontal />,
        'one at a time, or none': (
          <DSChipGroup {...args} size="L" multipleSelection={undefined} shouldAllowDeselection />
        ),
        'with icons, centred': (
          <DSChipGroup
            {...args}
            chipLeftIconName={(key) => (key === 'Lunch' ? 'Tick' : undefined)}
            chipTitle={(key) => key.toUpperCase()}
            chipAlignment="center"
          />
        ),
        'to read only': (
          <div style={{ backgroundColor: DSColors.surfaceSecondary, padding: 8 }}>
            <DSChipGroup {...args} unselectedColor={undefined} isSelectable={false} />
          </div>
        ),
      }}
    />
  ),
};
