import { DSButton } from 'design-system';
import type { ComponentProps } from 'react';

import { rawMealLoggingMealType } from '~/store/slices/meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';

const mealTypes = ['breakfast', 'lunch', 'dinner', 'snack'] as const;

/**
 * A button for adding a recipe to the meal that is being logged. Its text names the meal, for example "Add to
 * lunch".
 */
export function AddToLoggedMealButton({ onPress }: Pick<ComponentProps<typeof DSButton>, 'onPress'>) {
  const logged = useAppSelector(rawMealLoggingMealType)?.toLowerCase();
  const mealType = mealTypes.find((type) => type === logged) ?? 'unknown';
  return (
    <DSButton
      variant="primary"
      size="xl"
      text={t(`create-recipes.log-recipe.${mealType}`)}
      onPress={onPress}
    />
  );
}
