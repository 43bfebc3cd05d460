import { DSColors } from 'design-system';
import { useState } from 'react';
import { useStore } from 'react-redux';

import { getDefaultMealType } from '~/domain/meal/default-meal-type';
import { showActionSheet } from '~/platform/dialogs';
import { useLazyGetMealQuery } from '~/services/journal/endpoints';
import type { RootState } from '~/store/root-reducer';
import { onMealTypeSelected, rawMealLoggingMealType, selectMealloggingId } from '~/store/slices/meal-logging';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { CapitalizeString } from '~/utils/format-text';

const options = ['breakfast', 'lunch', 'dinner', 'snack', 'all'] as const;
export type RecentMealsOption = (typeof options)[number];

const textOf = (option: RecentMealsOption) =>
  CapitalizeString(t(`search-screen.meal-type-filter-option.${option}`));

/**
 * State of the filter by meal type. Starts with `initialOption`, or else with the type of the meal being
 * logged.
 */
export function useRecentMealsOption(initialOption?: RecentMealsOption) {
  const { dispatch, getState } = useStore<RootState>();
  const [getMeal] = useLazyGetMealQuery();
  const [selectedOption, setSelectedOption] = useState(() => {
    const mealType = rawMealLoggingMealType(getState()) ?? getDefaultMealType();
    return initialOption ?? (mealType.toLowerCase() as RecentMealsOption);
  });

  /**
   * A member who looks for dinners is probably logging one, so the new meal gets this type. A meal that is
   * already saved keeps its type.
   */
  const giveTypeToNewMeal = async (mealType: string) => {
    const mealId = selectMealloggingId(getState());
    const saved = mealId ? await getMeal(mealId, true) : undefined;
    if (!saved?.data && selectMealloggingId(getState()) === mealId) dispatch(onMealTypeSelected(mealType));
  };

  const select = (option: RecentMealsOption) => {
    setSelectedOption(option);
    if (option !== 'all') void giveTypeToNewMeal(CapitalizeString(option));
  };

  return {
    selectedOption,
    selectedText: textOf(selectedOption),
    /** The value for the service, for example "Dinner". Missing if all types are shown. */
    mealType: selectedOption === 'all' ? undefined : CapitalizeString(selectedOption),
    showOptions: () =>
      showActionSheet({
        title: t('search-screen.meal-type-selector-title'),
        options: [...options.map(textOf), t('search-screen.meal-type-selector-cancel')],
        onPress(index) {
          const option = options[index];
          if (option) select(option);
        },
        cancelButtonIndex: options.length,
        tintColor: DSColors.secondaryBrandDefault,
      }),
  };
}
