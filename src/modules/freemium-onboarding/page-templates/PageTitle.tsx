import { DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

interface Props extends Pick<ComponentProps<typeof DSText>, 'typography' | 'textAlign' | 'style'> {
  /** With tags. */
  children: string;
}

/** What a page says. */
export function PageTitle({ children, style, ...props }: Props) {
  return (
    <DSText isMarkdownEnabled {...props} style={[styles.title, style]}>
      {children}
    </DSText>
  );
}

const styles = StyleSheet.create({
  // Browsers make its lines about as long as each other; phones don't know how.
  title: { textWrap: 'balance' } as TextStyle,
});
