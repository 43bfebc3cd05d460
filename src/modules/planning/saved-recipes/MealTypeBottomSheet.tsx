import { DSButton, DSColumn, DSGrid, DSText } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { PlanCategory } from '~/services/planning/types';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { MealTypePicker } from '~/shared/meal-time/MealTypePicker';
import { mealTypeToPlanCategory, planCategoryToMealType } from '~/shared/planning/plan-categories';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

interface Props {
  /** The current meal of the recipe that is being changed. If it is missing, the sheet is closed. */
  category: PlanCategory | undefined;
  onSetMealType: (category: PlanCategory) => Promise<void>;
  onClose: () => void;
}

export const MealTypeBottomSheet = ({ category, onSetMealType, onClose }: Props) => (
  <BottomModal isOpen={category !== undefined} setIsOpen={onClose}>
    {category ? <Choice initial={category} onSetMealType={onSetMealType} /> : null}
  </BottomModal>
);

/** A separate component, so that the choice starts with `initial` each time the sheet opens. */
function Choice({ initial, onSetMealType }: Pick<Props, 'onSetMealType'> & { initial: PlanCategory }) {
  const [category, setCategory] = useState(initial);
  return (
    <DSColumn style={styles.column}>
      <DSText typography="p1Light" textAlign="center" accessibilityRole="header">
        {t('planning.saved-recipe-selection.edit-meal-bottom-sheet.title')}
      </DSText>
      <MealTypePicker
        selectedType={planCategoryToMealType[category]}
        onMealTypeSelected={(type) => setCategory(mealTypeToPlanCategory[type])}
      />
      <DSButton
        variant="primary"
        size="xl"
        text={t('planning.saved-recipe-selection.edit-meal-bottom-sheet.cta')}
        onPress={() => onSetMealType(category)}
      />
    </DSColumn>
  );
}

const styles = StyleSheet.create({ column: { gap: DSGrid[24] } });
