import { act, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { getSpacingSize } from './create-theme';
import { DSThemeProvider, useTheme } from './DSThemeProvider';

const modeOf = ({ palette }: ReturnType<typeof useTheme>) => palette.mode;

test("the colours follow the app's colour scheme, unless the provider sets its own", () => {
  const following = renderHook(useTheme, { wrapper: DSThemeProvider });
  const fixed = renderHook(useTheme, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <DSThemeProvider paletteScheme="light">{children}</DSThemeProvider>
    ),
  });
  expect(modeOf(following.result.current)).toBe('light');

  act(() => following.result.current.setPaletteScheme('dark'));
  expect(modeOf(following.result.current)).toBe('dark');
  expect(following.result.current.palette.typography.default).toBe('#d5d5d5ff');
  expect(modeOf(fixed.result.current)).toBe('light');

  // If a provider syncs without a scheme, the app follows the phone again.
  render(<DSThemeProvider shouldSyncApplicationColorScheme />);
  expect(modeOf(following.result.current)).toBe('light');
});

test('windows that are at least 375 points wide have regular spacing', () => {
  expect([374.5, 375].map(getSpacingSize)).toEqual(['small', 'regular']);
});
