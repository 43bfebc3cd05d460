import { DSGrid, DSIcon, DSRadioButton, DSRow, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { Touchable } from 'design-system/base/Touchable';
import { StyleSheet } from 'react-native';

import { defaultMealTypes, type MealType } from '~/domain/meal/meal-type';
import { CapitalizeString } from '~/utils/format-text';

const icons: Record<MealType, IconName> = {
  Breakfast: 'BreakfastCentre',
  Lunch: 'LunchCentre',
  Dinner: 'DinnerCentre',
  Snack: 'SnacksCentre',
};

interface Props {
  selectedType: string;
  onMealTypeSelected: (type: MealType) => void;
}

export const MealTypePicker = ({ selectedType, onMealTypeSelected }: Props) => (
  <DSRow accessibilityRole="radiogroup" style={styles.row}>
    {defaultMealTypes.map((type) => (
      <MealTypePickerItem
        key={type}
        icon={icons[type]}
        label={type}
        isSelected={type.toLowerCase() === selectedType.toLowerCase()}
        onPress={() => onMealTypeSelected(type)}
      />
    ))}
  </DSRow>
);

interface ItemProps {
  icon: IconName;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const MealTypePickerItem = ({ icon, label, isSelected, onPress }: ItemProps) => (
  <Touchable
    accessibilityRole="radio"
    accessibilityLabel={CapitalizeString(label)}
    aria-checked={isSelected}
    onPress={onPress}
    style={styles.item}
  >
    <DSIcon name={icon} size="xl" />
    <DSText typography="p3Light" textAlign="center" maxFontSizeMultiplier={1.3} style={styles.label}>
      {CapitalizeString(label)}
    </DSText>
    <DSRadioButton size="S" isSelected={isSelected} />
  </Touchable>
);

const styles = StyleSheet.create({
  item: { alignItems: 'center', flex: 1, paddingVertical: DSGrid[4] },
  label: { marginBottom: DSGrid[8] },
  row: { justifyContent: 'space-evenly' },
});
