import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import avocado from 'assets/images/food/avocado.webp';
import { useState } from 'react';

import { CreamGround } from '../../gallery/CreamGround';
import { DSLinkButton } from '../buttons/DSLinkButton';
import { DSRoundButton } from '../buttons/DSRoundButton';
import { DSFoodImage } from '../food/DSFoodImage';
import { DSActionCard } from './DSActionCard';

const meta = {
  title: 'Cards/DSActionCard',
  component: DSActionCard,
  parameters: { layout: 'fullscreen' },
  args: {
    title: 'Avocado toast with chilli, lemon and pumpkin seeds',
    score: 80,
    leftSection: <DSFoodImage imageSource={avocado} scoreConfidence="high" />,
  },
  decorators: [CreamGround],
} satisfies Meta<typeof DSActionCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {
  render: function CardWithDropDown(args) {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <DSActionCard
        {...args}
        rightSection={
          <DSRoundButton
            variant="primary"
            size="m"
            iconName={isOpen ? 'Minus' : 'Plus'}
            accessibilityLabel={isOpen ? 'Remove' : 'Add'}
            onPress={() => setIsOpen(!isOpen)}
          />
        }
        dropDown={{ isOpen, content: <DSLinkButton size="m" text="Change meal type" /> }}
      />
    );
  },
};

export const States: Story = {
  render: (args) => (
    <>
      <DSActionCard {...args} score={null} variant="square" />
      <DSActionCard {...args} score={undefined} />
      <DSActionCard
        {...args}
        scoreLabel="Per serving"
        dropDown={{ isOpen: true, content: <DSLinkButton size="m" text="Change meal type" /> }}
      />
      <DSActionCard isLoading />
    </>
  ),
};
