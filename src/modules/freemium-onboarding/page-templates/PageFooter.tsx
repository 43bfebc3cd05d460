import { DSDefaultScreenHorizontalPadding, DSGrid, ScreenFoot } from 'design-system';
import { DSMinimumScreenBottomPadding } from 'design-system/blocks/screen/DSScreen';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Holds the buttons at the bottom of a page. */
export function PageFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(DSMinimumScreenBottomPadding, bottom);
  return <ScreenFoot style={[styles.footer, { paddingBottom }]}>{children}</ScreenFoot>;
}

const styles = StyleSheet.create({
  footer: {
    gap: DSGrid[12],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[8],
  },
});
