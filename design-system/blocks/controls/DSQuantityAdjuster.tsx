import { StyleSheet } from 'react-native';

import { DSRoundButton } from '../buttons/DSRoundButton';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

const stylesByVariant = {
  primary: { backgroundColor: 'surfacePrimary', buttonVariant: 'quinary' },
  secondary: { backgroundColor: 'surfaceSecondary', buttonVariant: 'quaternary' },
} as const;

interface Props {
  /** Tells screen readers what is counted. Set it if there are several adjusters. */
  name?: string;
  value?: number | string;
  onIncrement?: () => void;
  /** Leave this out at the lowest value, to disable the minus button. */
  onDecrement?: () => void;
  variant: keyof typeof stylesByVariant;
}

/** Shows a value between a minus and a plus button. The parent decides on the steps and limits. */
export function DSQuantityAdjuster({ name, value, onIncrement, onDecrement, variant }: Props) {
  const labelOf = (change: string) => (name ? `${change}: ${name}` : change);
  const { backgroundColor, buttonVariant } = stylesByVariant[variant];
  return (
    <DSRow style={[styles.pill, { backgroundColor: DSColors[backgroundColor] }]}>
      <DSRoundButton
        variant={buttonVariant}
        size="m"
        iconName="Minus"
        accessibilityLabel={labelOf('Decrease')}
        isDisabled={!onDecrement}
        onPress={onDecrement}
      />
      <DSText typography="p1Regular" aria-live="polite" style={styles.value}>
        {value}
      </DSText>
      <DSRoundButton
        variant={buttonVariant}
        size="m"
        iconName="Plus"
        accessibilityLabel={labelOf('Increase')}
        onPress={onIncrement}
      />
    </DSRow>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    gap: DSGrid[8],
    justifyContent: 'space-between',
    minHeight: DSGrid[40],
    padding: DSGrid[4],
  },
  // Makes all digits equally wide. Otherwise, the width of the control would change with the number.
  value: { fontVariant: ['tabular-nums'] },
});
