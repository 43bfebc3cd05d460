import { DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

interface Props extends ComponentProps<typeof DSText> {
  /** With tags. */
  children: string;
}

/** What a page says. */
export const PageTitle = ({ style, ...props }: Props) => (
  <DSText isMarkdownEnabled accessibilityRole="header" {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  // Where there is little room, all else gives way first. The longest name keeps to the page.
  title: { flexShrink: 0, maxWidth: '100%' },
});
