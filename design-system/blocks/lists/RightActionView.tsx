import { StyleSheet, View } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';

interface Props {
  iconName: IconName;
  text?: string;
  color?: ColorRole;
  onPress?: () => void;
  backgroundColor?: string;
  paddingHorizontal?: number;
  /** If true, draws a line between this action and the next. */
  borderRight?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** A button that appears when the member swipes a row. */
export function RightActionView({
  iconName,
  text,
  color,
  onPress,
  backgroundColor = DSColors.surfaceQuaternary,
  paddingHorizontal = DSGrid[32],
  borderRight = false,
  accessibilityLabel = text,
  testID,
}: Props) {
  return (
    <View testID={testID} style={[styles.box, { backgroundColor }]}>
      <OptionalTouchable
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        style={[styles.action, borderRight && styles.border, { paddingHorizontal }]}
      >
        <DSIcon name={iconName} size={text ? 's' : 'l'} color={color} />
        {text ? (
          <DSText typography="p4Regular" style={styles.caption}>
            {text}
          </DSText>
        ) : null}
      </OptionalTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  action: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingVertical: DSGrid[8] },
  border: { borderColor: DSColors.surfaceQuaternary, borderRightWidth: 1 },
  caption: { marginTop: DSGrid[8] },
});
