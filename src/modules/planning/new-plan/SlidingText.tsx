import { DSGrid, DSRow, DSTextBlock, Moving } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/**
 * A text that pauses, then slides out to the left while a copy of it follows from the right. This repeats
 * forever.
 */
export function SlidingText({ text }: { text: string }) {
  const { width } = useWindowDimensions();
  const copy = (
    <View style={[styles.text, { width }]}>
      <DSTextBlock size="L" isCentered body={text} />
    </View>
  );
  return (
    <View style={styles.window}>
      <Moving
        key={width}
        isEndless
        motion={{ translateX: [0, { to: 0, lasts: 1200 }, { to: -width, lasts: 1000 }] }}
      >
        <DSRow>
          {copy}
          <View aria-hidden>{copy}</View>
        </DSRow>
      </Moving>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: DSGrid[16] },
  window: { overflow: 'hidden' },
});
