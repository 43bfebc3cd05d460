import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { addBreadcrumb } from './reports';

function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  const message = `at ${Math.round(pageX)}, ${Math.round(pageY)}`;
  addBreadcrumb({ category: 'touch', message, level: 'info' });
  return false;
}

/** Records every touch for the crash reports, without handling it. */
export const TouchBoundary = ({ children }: { children: ReactNode }) => (
  <View style={styles.boundary} onStartShouldSetResponderCapture={noteTouch}>
    {children}
  </View>
);

const styles = StyleSheet.create({ boundary: { flex: 1 } });
