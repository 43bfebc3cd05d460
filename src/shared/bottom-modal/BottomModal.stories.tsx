import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { DSButton, DSTextBlock } from 'design-system';
import { useState } from 'react';

import { BottomModal, type BottomModalProps } from './BottomModal';

const meta: Meta<BottomModalProps> = {
  title: 'Screens/BottomModal',
  component: BottomModal,
  parameters: { layout: 'fullscreen' },
  args: {
    isOpen: true,
    setIsOpen: () => {},
    children: ({ closeModal }) => (
      <>
        <DSTextBlock size="L" title="When did you eat?" body="We compare meals by their time of day." />
        <DSButton variant="primary" size="xl" text="Now" onPress={closeModal} />
      </>
    ),
  },
  render: function Sheet(args: BottomModalProps) {
    const [isOpen, setIsOpen] = useState(args.isOpen);
    return (
      <>
        <DSButton variant="secondary" size="xl" text="Open" onPress={() => setIsOpen(true)} />
        <BottomModal {...args} isOpen={isOpen} setIsOpen={setIsOpen} />
      </>
    );
  },
};

export default meta;
type Story = StoryObj<BottomModalProps>;

export const Default: Story = {};

export const Extended: Story = { args: { isHeightExtended: true } };

export const LongContent: Story = {
  args: {
    children: Array.from({ length: 20 }, (_, index) => (
      <DSTextBlock key={index} size="M" title={`Step ${index + 1}`} body="Stir, and let it simmer." />
    )),
  },
};
