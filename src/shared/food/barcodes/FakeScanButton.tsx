import { DSIcon, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

/** A button that simulates a scan. Only shown in end-to-end tests. */
export function FakeScanButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable accessibilityRole="button" style={styles.button} onPress={onPress}>
      <DSIcon name="Scan" size="m" color="textInverse" />
      <DSText typography="p3Regular" color="textInverse">
        Fake Scan
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
