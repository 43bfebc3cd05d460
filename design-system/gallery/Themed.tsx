import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DSThemeProvider, useTheme } from '../themed/theme/DSThemeProvider';

/** Shows the same in both colour schemes. */
export function Themed({ children }: { children: ReactNode }) {
  return (
    <>
      <DSThemeProvider paletteScheme="light">
        <Canvas>{children}</Canvas>
      </DSThemeProvider>
      <DSThemeProvider paletteScheme="dark">
        <Canvas>{children}</Canvas>
      </DSThemeProvider>
    </>
  );
}

function Canvas({ children }: { children: ReactNode }) {
  const { palette } = useTheme();
  return <View style={{ backgroundColor: palette.surface.canvas, gap: 8, padding: 16 }}>{children}</View>;
}
