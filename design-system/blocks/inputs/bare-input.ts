import { StyleSheet, type TextStyle } from 'react-native';

/**
 * For an input inside a box that shows the focus itself. Removes the browser's outline, and lets the text be
 * selected.
 */
export const { bareInput } = StyleSheet.create({
  bareInput: { outlineStyle: 'none', userSelect: 'text' } as unknown as TextStyle,
});
