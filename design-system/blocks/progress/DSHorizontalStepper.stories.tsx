import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSHorizontalStepper } from './DSHorizontalStepper';

const meta = {
  title: 'Progress/DSHorizontalStepper',
  component: DSHorizontalStepper,
  args: { steps: ['Box', 'Delivery', 'Home', 'Tick'], activeStepIndex: 1 },
} satisfies Meta<typeof DSHorizontalStepper>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'first step': <DSHorizontalStepper {...args} activeStepIndex={0} />,
        'last step': <DSHorizontalStepper {...args} activeStepIndex={3} />,
        done: <DSHorizontalStepper {...args} activeStepIndex={4} />,
        'other colours': (
          <DSHorizontalStepper {...args} completeColor="successUI" incompleteColor="successDecorative" />
        ),
      }}
    />
  ),
};
