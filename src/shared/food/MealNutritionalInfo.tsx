import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';
import '~/translations/en/meal-confirmation';

import { NutritionalInfoRow, type Macros } from './NutritionalInfoRow';
import { useHasLargeText } from './use-has-large-text';

interface Props {
  /** Absent until the meal is scored. */
  macros?: Macros & { calories?: number };
}

export function MealNutritionalInfo({ macros }: Props) {
  const marginHorizontal = useHasLargeText() ? DSGrid[16] : DSGrid[64];
  return (
    <View style={styles.container}>
      <DSText typography="p4Light" textAlign="center">
        <TaggedText
          text="meal-confirmation-screen.calories"
          values={{ calories: macros ? Math.floor(macros.calories ?? 0) : '–' }}
          elements={{ bold: <DSText typography="p4Regular" /> }}
        />
      </DSText>
      <NutritionalInfoRow macros={macros} style={{ marginHorizontal }} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { gap: DSGrid[16] } });
