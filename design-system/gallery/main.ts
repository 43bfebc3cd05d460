import type { StorybookConfig } from '@storybook/react-native-web-vite';

const config: StorybookConfig = {
  framework: {
    name: '@storybook/react-native-web-vite',
    options: { pluginReactOptions: { babel: { plugins: ['react-native-worklets/plugin'] } } },
  },
  stories: ['../**/*.stories.tsx', '../../src/**/*.stories.tsx'],
  staticDirs: ['../../public'],
  core: { disableTelemetry: true, disableWhatsNewNotifications: true },
  viteFinal: (vite) => ({
    ...vite,
    resolve: { ...vite.resolve, tsconfigPaths: true },
    optimizeDeps: {
      ...vite.optimizeDeps,
      // Expo's sources import types as if they were values.
      rolldownOptions: { ...vite.optimizeDeps?.rolldownOptions, shimMissingExports: true },
    },
  }),
};

export default config;
