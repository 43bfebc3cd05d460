import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Its place in the window, and when the member made it, which may be a while before the app hears of it. */
export interface Tap {
  x: number;
  y: number;
  at: number;
}

export interface TapFilterProps {
  isLeftOut: (tap: Tap) => boolean;
  children: ReactNode;
}

/** Keeps some taps from all that it holds. */
export const TapFilter = ({ isLeftOut, children }: TapFilterProps) => (
  <View
    style={styles.filter}
    onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY, timestamp } }) =>
      isLeftOut({ x: pageX, y: pageY, at: timestamp })
    }
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ filter: { flex: 1 } });
