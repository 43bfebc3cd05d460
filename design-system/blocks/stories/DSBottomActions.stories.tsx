import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSBottomActions } from './DSBottomActions';

const meta = {
  title: 'Stories/DSBottomActions',
  component: DSBottomActions,
  parameters: { layout: 'fullscreen' },
  args: {
    shouldShowLeftArrow: true,
    shouldShowRightArrow: true,
    text: 'See the recipe',
    score: 72,
    onPress: () => {},
  },
} satisfies Meta<typeof DSBottomActions>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => {
    const back = { variant: 'tertiary', size: 'm', text: 'Not now' } as const;
    const next = { variant: 'primary', size: 'm', text: 'Add to meal' } as const;
    return (
      <Showcase
        states={{
          'first page': <DSBottomActions {...args} shouldShowLeftArrow={false} />,
          'long text': <DSBottomActions {...args} text="See the recipe of this warm lentil salad" />,
          'arrows alone': <DSBottomActions {...args} text={undefined} />,
          'one button': <DSBottomActions buttons={[next]} backgroundColor="surfaceSecondary" />,
          'two buttons': <DSBottomActions {...args} buttons={[back, next]} />,
        }}
      />
    );
  },
};
