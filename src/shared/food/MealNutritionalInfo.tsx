import { DSGrid, DSText } from 'design-system';
import { useFontScale } from 'design-system/legacy/text/font-scale';
import { StyleSheet, View } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';

import { NutritionalInfoRow, type Macros } from './NutritionalInfoRow';

interface Props {
  /** Absent until the meal is scored. */
  macros?: Macros & { calories?: number };
}

/** From this text size on, the labels need the width of the screen. */
const LARGE_TEXT = 1.3;

export function MealNutritionalInfo({ macros }: Props) {
  const marginHorizontal = useFontScale() < LARGE_TEXT ? DSGrid[64] : DSGrid[16];
  return (
    <View style={styles.container}>
      <DSText typography="p4Light" textAlign="center">
        <TaggedText
          text="meal-confirmation-screen.calories"
          values={{ calories: Math.floor(macros?.calories ?? 0) }}
          elements={{ bold: <DSText typography="p4Regular" /> }}
        />
      </DSText>
      <NutritionalInfoRow macros={macros} style={{ marginHorizontal }} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { gap: DSGrid[16] } });
