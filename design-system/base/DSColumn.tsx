import { StyleSheet, View, type ViewProps } from 'react-native';

/** Stacks its children from top to bottom. */
export function DSColumn({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.column, style]} />;
}

const styles = StyleSheet.create({ column: { flexDirection: 'column' } });
