import type { StorybookConfig } from '@storybook/react-native-web-vite';

const config: StorybookConfig = {
  framework: {
    name: '@storybook/react-native-web-vite',
    options: { pluginReactOptions: { babel: { plugins: ['react-native-worklets/plugin'] } } },
  },
  stories: ['../**/*.stories.tsx'],
  staticDirs: ['../../public'],
  core: { disableTelemetry: true, disableWhatsNewNotifications: true },
};

export default config;
