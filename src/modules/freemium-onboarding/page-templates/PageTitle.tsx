import { DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

interface Props extends ComponentProps<typeof DSText> {
  /** May contain tags (see `isMarkdownEnabled` of `DSText`). */
  children: string;
}

export const PageTitle = ({ style, ...props }: Props) => (
  <DSText isMarkdownEnabled accessibilityRole="header" {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  // If there is little room, other elements shrink before the title does. `maxWidth` keeps long names on the
  // page.
  title: { flexShrink: 0, maxWidth: '100%' },
});
