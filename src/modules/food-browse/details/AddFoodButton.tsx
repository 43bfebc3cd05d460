import { DSButton } from 'design-system';
import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Dish } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';
import { Serving } from '~/domain/meal/serving';
import { MealTypePickerModal } from '~/shared/meal-time/MealTypePickerModal';
import { useAddMealScreenIsInStack } from '~/shared/search-stack/use-add-meal-screen-is-in-stack';
import { useNavigateToAddMeal } from '~/shared/search-stack/use-navigate-to-add-meal';
import { onConfirmableSelected } from '~/store/slices/confirmable-quantity-modal';
import { rawMealLoggingMealType, startedLoggingWithEntryPoint } from '~/store/slices/meal-logging';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/food-details';
import { t, translateDynamicKey } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Adds the food to the meal that is open on a screen below this one. If there is none, starts a new meal. */
export function AddFoodButton({ food }: { food?: Food }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isMealInStack = useAddMealScreenIsInStack();
  const mealType = useAppSelector(rawMealLoggingMealType)?.toLowerCase() ?? 'unknown';
  const navigateToAddMeal = useNavigateToAddMeal();
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  const add = () => {
    if (!food || !navigation.isFocused()) return;
    analyticsService.track({ type: 'add_to_journal_tapped', source: 'food' });
    dispatch(
      onConfirmableSelected({
        dish: Dish.initFromFood(food).serialize(),
        serving: Serving.initFromFood(food).serialize(),
        source: 'food',
      }),
    );
    dispatch(startedLoggingWithEntryPoint({ name: 'food' }));
    navigateToAddMeal();
  };

  return (
    <>
      <DSButton
        variant="primary"
        size="xl"
        text={
          isMealInStack
            ? t('food-details.add-to-existing', { mealType: translateDynamicKey(`meal-type.${mealType}`) })
            : t('food-details.add-new')
        }
        onPress={() => {
          if (isMealInStack) add();
          else if (food) setIsPickerOpen(true);
        }}
      />
      <MealTypePickerModal
        isVisible={isPickerOpen}
        dismissModal={() => setIsPickerOpen(false)}
        onConfirm={add}
      />
    </>
  );
}
