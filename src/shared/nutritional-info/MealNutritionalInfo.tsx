import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';

import { NutritionalInfoRow, type Macros } from './NutritionalInfoRow';

interface Props {
  /** Absent until the meal is scored. */
  macros?: Macros & { calories?: number };
}

export const MealNutritionalInfo = ({ macros }: Props) => (
  <View style={styles.container}>
    <DSText typography="p4Light" textAlign="center">
      <TaggedText
        text="meal-confirmation-screen.calories"
        values={{ calories: Math.floor(macros?.calories ?? 0) }}
        elements={{ bold: <DSText typography="p4Regular" /> }}
      />
    </DSText>
    <NutritionalInfoRow macros={macros} style={styles.macros} />
  </View>
);

const styles = StyleSheet.create({
  container: { gap: DSGrid[16] },
  macros: { marginHorizontal: DSGrid[64] },
});
