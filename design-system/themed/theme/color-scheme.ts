import { Appearance, useColorScheme } from 'react-native';

import type { PaletteScheme } from './create-theme';

/** The colour scheme of the app: the phone's, unless the app has set one. */
export const useApplicationColorScheme = (): PaletteScheme =>
  useColorScheme() === 'dark' ? 'dark' : 'light';

/** Without a scheme the app follows the phone again. */
export const setApplicationColorScheme = (scheme?: PaletteScheme) =>
  Appearance.setColorScheme(scheme === 'light' || scheme === 'dark' ? scheme : 'unspecified');
