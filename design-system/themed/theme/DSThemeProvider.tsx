import { createContext, useContext, useEffect, useMemo, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { setApplicationColorScheme, useApplicationColorScheme } from './color-scheme';
import { createTheme, getSpacingSize, type PaletteScheme, type SpacingSize } from './create-theme';

export interface DSTheme extends ReturnType<typeof createTheme> {
  /** Sets the colour scheme of the whole app. Without `scheme`, the app follows the phone again. */
  setPaletteScheme: (scheme?: PaletteScheme) => void;
}

export const DSThemeContext = createContext<DSTheme | undefined>(undefined);

interface Props {
  /** Fixes the colours. By default, they follow the app's colour scheme. */
  paletteScheme?: PaletteScheme;
  /** Fixes the spacing. By default, it depends on the width of the window. */
  spacingSize?: SpacingSize;
  /** If true, also sets the colour scheme of the whole app to `paletteScheme`. */
  shouldSyncApplicationColorScheme?: boolean;
  children?: ReactNode;
}

export function DSThemeProvider({
  paletteScheme,
  spacingSize,
  shouldSyncApplicationColorScheme = false,
  children,
}: Props) {
  useEffect(() => {
    if (shouldSyncApplicationColorScheme) setApplicationColorScheme(paletteScheme);
  }, [shouldSyncApplicationColorScheme, paletteScheme]);

  const { width } = useWindowDimensions();
  const applicationScheme = useApplicationColorScheme();
  const palette = paletteScheme ?? applicationScheme;
  const spacing = spacingSize ?? getSpacingSize(width);
  const theme = useMemo(
    () => ({
      ...createTheme({ paletteScheme: palette, spacingSize: spacing }),
      setPaletteScheme: setApplicationColorScheme,
    }),
    [palette, spacing],
  );

  return <DSThemeContext value={theme}>{children}</DSThemeContext>;
}

export function useTheme() {
  const theme = useContext(DSThemeContext);
  if (!theme) throw new Error('Themed components need a DSThemeProvider around them.');
  return theme;
}
