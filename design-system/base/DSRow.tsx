import { StyleSheet, View, type ViewProps } from 'react-native';

/** Lays its children out side by side. */
export function DSRow({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.row, style]} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
