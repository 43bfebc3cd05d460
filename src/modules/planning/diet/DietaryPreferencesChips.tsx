import { DSChip, DSColumn, DSGrid } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { NO_RESTRICTION } from './diet-choice';

const diets = ['vegan', 'vegetarian', 'pescatarian'] as const;

interface Props {
  diet: string;
  onPreferencesChange: (diet: string) => void;
}

/** Lets the member choose one diet. A second press removes the choice. */
export const DietaryPreferencesChips = ({ diet, onPreferencesChange }: Props) => (
  <DSColumn style={styles.column}>
    {diets.map((one) => {
      const isSelected = one === diet;
      return (
        <DSChip
          key={one}
          size="XXL"
          isFullWidth
          text={t(`planning.dietary-requirements.diets.${one}`)}
          isSelected={isSelected}
          rightIconName={isSelected ? 'Tick' : undefined}
          onPress={() => onPreferencesChange(isSelected ? NO_RESTRICTION : one)}
        />
      );
    })}
  </DSColumn>
);

const styles = StyleSheet.create({ column: { gap: DSGrid[8] } });
