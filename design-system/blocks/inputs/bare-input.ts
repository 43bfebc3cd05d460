import { StyleSheet, type TextStyle } from 'react-native';

/** For an input whose box shows the focus, and takes presses, in its place. */
export const { bareInput } = StyleSheet.create({
  bareInput: { outlineStyle: 'none', userSelect: 'text' } as unknown as TextStyle,
});
