import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSHeader } from './DSHeader';

const meta = {
  title: 'Lists/DSHeader',
  component: DSHeader,
  args: { header: 'Notifications', iconName: 'Bell', hasNotification: true, onPress: () => {} },
} satisfies Meta<typeof DSHeader>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const RightItems: Story = {
  render: (args) => (
    <Showcase
      states={{
        icon: (
          <DSHeader {...args} rightItemProps={{ type: 'icon', iconName: 'ArrowRightSmallCentreAligned' }} />
        ),
        text: <DSHeader {...args} rightItemProps={{ type: 'text', text: '1.24.0' }} />,
        'text and icon': (
          <DSHeader
            {...args}
            rightItemProps={{ type: 'textAndIcon', text: 'Weekly', iconName: 'Calendar' }}
          />
        ),
        score: <DSHeader {...args} rightItemProps={{ type: 'score', score: 81 }} />,
        'round button': (
          <DSHeader {...args} rightItemProps={{ type: 'roundButton', text: 'Add', iconName: 'Plus' }} />
        ),
        button: (
          <DSHeader
            {...args}
            rightItemProps={{ type: 'button', text: 'See all', buttonVariant: 'tertiary' }}
          />
        ),
      }}
    />
  ),
};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        heading: <DSHeader header="Popular this week" headerStyle="bold" />,
        'with a subheader': (
          <DSHeader {...args} subheader="Every morning at eight, and after each of your meals" />
        ),
        loading: <DSHeader {...args} isLoading />,
      }}
    />
  ),
};
