import type { Preview } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setFontScale } from '../base/font-scale';

const preview: Preview = {
  globalTypes: {
    fontScale: {
      description: 'The text size that the member chose',
      toolbar: { title: 'Text size', icon: 'paragraph', items: [1, 1.3, 2].map(String), dynamicTitle: true },
    },
  },
  initialGlobals: { fontScale: '1', viewport: { value: 'phone' } },
  parameters: {
    viewport: {
      options: {
        phone: { name: 'Phone', styles: { width: '390px', height: '844px' } },
        smallPhone: { name: 'Small phone', styles: { width: '320px', height: '568px' } },
      },
    },
  },
  decorators: [
    function Phone(Story, { globals }) {
      useEffect(() => setFontScale(Number(globals.fontScale)), [globals.fontScale]);
      return (
        <SafeAreaProvider>
          <Story />
        </SafeAreaProvider>
      );
    },
  ],
};

export default preview;
