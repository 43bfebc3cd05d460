import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSTextDropdown } from './DSTextDropdown';
import { DSTextDropdownList } from './DSTextDropdownList';

const title = 'How long does it take until I get my results?';
const body = 'About six weeks after your samples have reached our laboratory. We will write to you.';

const meta = {
  title: 'Texts/DSTextDropdown',
  component: DSTextDropdown,
  args: { title, body, iconName: 'Faq' },
} satisfies Meta<typeof DSTextDropdown>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Open: Story = { args: { expanded: true } };

export const ReadMore: Story = {
  args: { dropdownType: 'readMore', title: `${body} ${body} ${body} ${body}` },
};

export const List: Story = {
  render: () => (
    <DSTextDropdownList
      titleTypography="p2Regular"
      items={[
        { id: 'results', title, body },
        { id: 'pause', title: 'Can I pause my membership?', body, iconName: 'Pause' },
        { id: 'friend', title: 'Can a friend take part?', body },
      ]}
    />
  ),
};
