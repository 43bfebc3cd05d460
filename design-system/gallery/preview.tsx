import type { Preview } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setFontScale } from '../base/font-scale';
import { GalleryTheme, themeControls, type GalleryThemeChoice } from './GalleryTheme';

function themeToolbar(name: keyof typeof themeControls) {
  const { title, description, options } = themeControls[name];
  return { description, toolbar: { title, items: [...options] } };
}

const preview: Preview = {
  globalTypes: {
    fontScale: {
      description: 'The text size that the member chose',
      toolbar: { title: 'Text size', icon: 'paragraph', items: [1, 1.3, 2].map(String), dynamicTitle: true },
    },
    palette: themeToolbar('palette'),
    spacing: themeToolbar('spacing'),
  },
  initialGlobals: { fontScale: '1', palette: 'system', spacing: 'system', viewport: { value: 'phone' } },
  parameters: {
    viewport: {
      options: {
        phone: { name: 'Phone', styles: { width: '390px', height: '844px' } },
        smallPhone: { name: 'Small phone', styles: { width: '320px', height: '568px' } },
      },
    },
  },
  decorators: [
    function Theme(Story, { globals, title }) {
      if (!title.startsWith('Design System/')) return <Story />;
      const { palette, spacing } = globals as GalleryThemeChoice;
      return (
        <GalleryTheme palette={palette} spacing={spacing}>
          <Story />
        </GalleryTheme>
      );
    },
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
