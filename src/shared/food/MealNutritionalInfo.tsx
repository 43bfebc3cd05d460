import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TaggedText } from '~/translations/TaggedText';
import '~/translations/en/meal-confirmation';

import { NutritionalInfoRow, type Macros } from './NutritionalInfoRow';
import { useHasLargeText } from './use-has-large-text';

interface Props {
  /** The score of the meal. If a scored meal has none, its nutrition is unknown, and dashes are shown. */
  score?: number;
  /** Missing until the meal has been scored. */
  macros?: Macros & { calories?: number };
}

export function MealNutritionalInfo({ score, macros: asked }: Props) {
  const macros = asked && score === undefined ? {} : asked;
  const marginHorizontal = useHasLargeText() ? DSGrid[16] : DSGrid[64];
  return (
    <View style={styles.container}>
      <DSText typography="p4Light" textAlign="center">
        <TaggedText
          text="meal-confirmation-screen.calories"
          values={{ calories: macros?.calories === undefined ? '–' : Math.floor(macros.calories) }}
          elements={{ bold: <DSText typography="p4Regular" /> }}
        />
      </DSText>
      <NutritionalInfoRow macros={macros} style={{ marginHorizontal }} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { gap: DSGrid[16] } });
