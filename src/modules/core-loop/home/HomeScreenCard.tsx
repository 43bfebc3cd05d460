import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText, Touchable } from 'design-system';
import { StyleSheet, type ImageSourcePropType } from 'react-native';

interface Props {
  icon: ImageSourcePropType;
  title: string;
  /** Absent until it is known. */
  value?: number;
  targetValue?: number;
  onPress: () => void;
  accessibilityLabel?: string;
  accessibilityHint: string;
}

/** A counter on the home screen, with an optional target. */
export function HomeScreenCard({ icon, title, value, targetValue, onPress, ...accessibility }: Props) {
  return (
    <Touchable
      {...accessibility}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <DSImage source={icon} resizeMode="contain" style={styles.icon} />
      <DSText typography="p2Regular" maxFontSizeMultiplier={1.5} style={styles.title}>
        {title}
      </DSText>
      <DSText typography="lotaH3Regular" allowFontScaling={false}>
        {value ?? '–'}
        {targetValue === undefined ? null : (
          <DSText typography="lotaH3Light" color="textQuaternary" allowFontScaling={false}>
            /{targetValue}
          </DSText>
        )}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flex: 1,
    padding: DSGrid[16],
  },
  icon: { height: 32, width: 32 },
  pressed: { opacity: 0.6 },
  title: { flexGrow: 1, marginTop: DSGrid[4] },
});
