import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { iconNames } from '../../icons/first-icons.generated';
import { DSRow } from '../../base/DSRow';
import { DSIcon } from './DSIcon';

const meta = {
  title: 'Pictures/DSIcon',
  component: DSIcon,
  args: { name: 'Apple', size: 'xl' },
} satisfies Meta<typeof DSIcon>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const InADisc: Story = { args: { size: 'm', padding: 8, backgroundColor: 'surfaceSecondary' } };

export const AllIcons: Story = {
  render: (args) => (
    <DSRow style={{ flexWrap: 'wrap', gap: 8 }}>
      {iconNames.map((name) => (
        <span key={name} title={name}>
          <DSIcon {...args} name={name} />
        </span>
      ))}
    </DSRow>
  ),
};
