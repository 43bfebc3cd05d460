import { DSButton, DSColors, DSGrid, DSRow, DSText, Touchable } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  buttonLabel: string;
  minLabel: string;
  maxLabel: string;
  onConfirm: (value: number) => void;
}

const rows = [
  [0, 1, 2, 3, 4, 5],
  [6, 7, 8, 9, 10],
];

export function NPSQuestion({ title, buttonLabel, minLabel, maxLabel, onConfirm }: Props) {
  const [selected, setSelected] = useState<number>();
  return (
    <View style={styles.question}>
      <DSText typography="lotaH6Light" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.scale}>
        {rows.map((values, place) => (
          <DSRow key={place} style={styles.row}>
            {values.map((value) => (
              <CircularSelectableButton
                key={value}
                label={String(value)}
                isSelected={value === selected}
                onPress={() => setSelected(value)}
              />
            ))}
          </DSRow>
        ))}
      </View>
      <DSRow style={styles.labels}>
        <DSText typography="p4Light">{minLabel}</DSText>
        <DSText typography="p4Light">{maxLabel}</DSText>
      </DSRow>
      <DSButton
        variant="primary"
        size="xl"
        text={buttonLabel}
        isDisabled={selected === undefined}
        onPress={() => selected !== undefined && onConfirm(selected)}
      />
    </View>
  );
}

interface ButtonProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

function CircularSelectableButton({ label, isSelected, onPress }: ButtonProps) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isSelected}
      hitSlop={2}
      onPress={onPress}
      style={[styles.circle, isSelected && styles.selected]}
    >
      <DSText typography="p3Regular" maxFontSizeMultiplier={1.5}>
        {label}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSGrid[40] / 2,
    height: DSGrid[40],
    justifyContent: 'center',
    width: DSGrid[40],
  },
  labels: { flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'space-between' },
  question: { gap: DSGrid[24] },
  row: { justifyContent: 'space-evenly' },
  scale: { gap: DSGrid[16] },
  selected: { backgroundColor: DSColors.primaryBrandDefault },
});
