import { DSGrid, DSRow, DSText, FadeIn, KivActivityIndicator } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  children: ReactNode;
  isLoading?: boolean;
}

/**
 * A message in a list of the search, for example that nothing was found. If `isLoading` is true, also shows a
 * spinner.
 */
export const SearchMessaging = ({ children, isLoading = false }: Props) => (
  <FadeIn>
    <DSRow accessibilityRole="alert" style={styles.row}>
      {isLoading ? <KivActivityIndicator /> : null}
      <DSText typography="p3Light" color="textSecondary" style={styles.text}>
        {children}
      </DSText>
    </DSRow>
  </FadeIn>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[16], paddingVertical: DSGrid[12] },
  text: { flexShrink: 1 },
});
