import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PaletteScheme, SpacingSize } from '../themed/theme/create-theme';
import { DSThemeProvider, useTheme } from '../themed/theme/DSThemeProvider';

/** Theme of the stories. "system" follows the phone's colour scheme and the width of the window. */
export interface GalleryThemeChoice {
  palette: 'system' | PaletteScheme;
  spacing: 'system' | SpacingSize;
}

export const themeControls = {
  palette: { title: 'Palette', description: 'The palette to use', options: ['system', 'light', 'dark'] },
  spacing: {
    title: 'Spacing',
    description: 'The spacing tokens to use',
    options: ['system', 'regular', 'small'],
  },
} as const;

interface Props extends GalleryThemeChoice {
  children: ReactNode;
}

/**
 * Wraps every story of the themed components. The chosen palette applies to the whole app, and stays after
 * the story is closed.
 */
export const GalleryTheme = ({ palette, spacing, children }: Props) => (
  <DSThemeProvider
    paletteScheme={palette === 'system' ? undefined : palette}
    spacingSize={spacing === 'system' ? undefined : spacing}
    shouldSyncApplicationColorScheme
  >
    <Canvas>{children}</Canvas>
  </DSThemeProvider>
);

function Canvas({ children }: { children: ReactNode }) {
  const { palette } = useTheme();
  return <View style={[styles.canvas, { backgroundColor: palette.surface.canvas }]}>{children}</View>;
}

const styles = StyleSheet.create({ canvas: { flexGrow: 1, padding: 16 } });
