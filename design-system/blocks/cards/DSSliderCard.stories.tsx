import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { CreamGround } from '../../gallery/CreamGround';
import { DSSliderCard } from './DSSliderCard';

const meta = {
  title: 'Cards/DSSliderCard',
  component: DSSliderCard,
  parameters: { layout: 'fullscreen' },
  args: {
    text: 'How hungry were you before lunch?',
    startLabel: 'Not at all hungry',
    endLabel: 'As hungry as can be',
    onValueChange: () => {},
    viewKey: 'hunger',
  },
  decorators: [CreamGround],
} satisfies Meta<typeof DSSliderCard>;

export default meta;
type Story = StoryObj<typeof meta>;

/** Shows an error message until the slider is moved. */
export const Default: Story = {
  render: function RequiredQuestion(args) {
    const [isAnswered, setIsAnswered] = useState(false);
    return (
      <DSSliderCard
        {...args}
        onValueChange={() => setIsAnswered(true)}
        errorMessage={isAnswered ? undefined : 'Please answer this question'}
      />
    );
  },
};

export const Answered: Story = { args: { sliderInitValue: 10 } };
