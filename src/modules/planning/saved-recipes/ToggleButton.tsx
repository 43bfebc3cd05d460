import { DSGrid, DSRoundButton, FadingPresence, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

interface Props {
  isActive: boolean;
  isDisabled: boolean;
  accessibilityLabel: string;
  onPress: () => void;
}

/** A checkbox that looks like a round button with a tick or a plus. */
export function ToggleButton({ isActive, isDisabled, accessibilityLabel, onPress }: Props) {
  const duration = isActive ? 300 : 250;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isActive}
      disabled={isDisabled}
      hitSlop={DSGrid[8]}
      onPress={onPress}
      style={styles.button}
    >
      <FadingPresence isShown={isActive} duration={duration} style={styles.look}>
        <DSRoundButton accessible={false} size="m" variant="quinary" iconName="Tick" />
      </FadingPresence>
      <FadingPresence isShown={!isActive} duration={duration} style={styles.look}>
        <DSRoundButton accessible={false} size="m" variant="secondary" iconName="Plus" />
      </FadingPresence>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: DSGrid[32], width: DSGrid[32] },
  look: { pointerEvents: 'none', position: 'absolute' },
});
