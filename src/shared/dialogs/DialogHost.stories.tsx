import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { promptForText, showActionSheet, showAlert } from '~/platform/dialogs';

import { DialogHost } from './DialogHost';

function Dialogs({ ask }: { ask: () => void }) {
  useEffect(ask, [ask]);
  return (
    <SafeAreaProvider>
      <DialogHost />
    </SafeAreaProvider>
  );
}

const meta = {
  title: 'Messages/Dialogs',
  component: Dialogs,
  parameters: { layout: 'fullscreen' },
} satisfies Meta<typeof Dialogs>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Question: Story = {
  args: {
    ask: () =>
      showAlert({
        title: 'Delete meal?',
        message: 'Are you sure you want to delete this meal?',
        buttons: [{ text: 'Cancel' }, { text: 'Delete' }],
      }),
  },
};

export const ManyAnswers: Story = {
  args: {
    ask: () =>
      showAlert({
        title: 'Select a barcode type',
        buttons: ['Several results', 'One result', 'Not in the database', 'Cancel'].map((text) => ({ text })),
      }),
  },
};

export const TextPrompt: Story = {
  args: { ask: () => promptForText('Enter barcode', () => undefined, '5013665115311') },
};

export const ActionSheet: Story = {
  args: {
    ask: () =>
      showActionSheet({
        title: 'Your Lunch',
        options: ['Edit meal timing', 'Delete meal', 'Cancel'],
        destructiveButtonIndex: 1,
        cancelButtonIndex: 2,
        onPress: () => undefined,
      }),
  },
};
