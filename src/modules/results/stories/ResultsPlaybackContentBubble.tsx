import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A panel for the text of a story page. Hides content that lies outside it. */
export const ResultsPlaybackContentBubble = ({ children }: { children: ReactNode }) => (
  <View testID="results-playback-content-bubble" style={styles.bubble}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    overflow: 'hidden',
    padding: DSGrid[16],
  },
});
