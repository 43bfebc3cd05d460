import mealsNoneFoundImage from 'assets/images/food-search/meals-none-found.png';
import { DSBorderRadius, DSColumn, DSGrid, DSImage, DSTextBlock } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { CapitalizeString } from '~/utils/format-text';

import type { RecentMealsOption } from './use-recent-meals-option';

interface Props {
  itemType: 'meals' | 'foods';
  filterOption?: RecentMealsOption;
  isSearchActive?: boolean;
}

export function RecentsEmptyState({ itemType, filterOption = 'all', isSearchActive = false }: Props) {
  const values = { mealTypePlural: t(`add-meal-screen.meal-type-plural.${filterOption}`) };
  const titleKey = `recent-${itemType}-screen.empty-title${isSearchActive ? '-search-active' : ''}` as const;
  return (
    <DSColumn style={styles.column}>
      <DSImage source={mealsNoneFoundImage} style={styles.picture} />
      <DSTextBlock
        size="M"
        isCentered
        title={t(titleKey, values)}
        body={CapitalizeString(t(`recent-${itemType}-screen.empty-body`, values))}
      />
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DSGrid[16], padding: DSGrid[16] },
  picture: { borderRadius: DSBorderRadius[8], height: DSGrid[80], width: DSGrid[80] },
});
