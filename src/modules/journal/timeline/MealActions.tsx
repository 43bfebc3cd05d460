import { DSColors, DSGrid, DSRow } from 'design-system';
import { RightActionView } from 'design-system/blocks/lists/RightActionView';
import { StyleSheet, View } from 'react-native';

import type { ServerMeal } from '~/services/journal/types';
import { MealFavouriteButton } from '~/shared/favourites/MealFavouriteButton';
import { getMealName } from '~/shared/meal-logging/meal-titles';
import { useDeleteMeal } from '~/shared/meal-logging/use-delete-meal';
import { useShareMeal } from '~/shared/meal-logging/use-share-meal';
import '~/translations/en/journal';
import { t } from '~/translations/i18n';

interface Props {
  meal: ServerMeal;
  score?: number;
  onFavouriteChanged: () => void;
}

export const MEAL_ACTIONS_WIDTH = 200;

/** Buttons that share a logged meal, add it to the favourites, or delete it. */
export function MealActions({ meal, score, onFavouriteChanged }: Props) {
  const shareMeal = useShareMeal(meal);
  const deleteMeal = useDeleteMeal();
  const name = getMealName(meal);
  return (
    <DSRow style={styles.actions}>
      <RightActionView
        iconName="Share"
        backgroundColor={DSColors.transparent}
        paddingHorizontal={DSGrid[16]}
        accessibilityLabel={`${t('journal.menu-option-share')}, ${name}`}
        onPress={() => void shareMeal()}
      />
      <View style={styles.heart}>
        <MealFavouriteButton
          source="journal_meal_swipe"
          mealId={meal.id}
          mealName={name}
          mealDishes={meal.dishes}
          onSetIsFavourite={onFavouriteChanged}
        />
      </View>
      <RightActionView
        iconName="Bin"
        backgroundColor={DSColors.transparent}
        paddingHorizontal={DSGrid[16]}
        accessibilityLabel={`${t('journal.delete-alert-delete-action')}, ${name}`}
        onPress={() => deleteMeal(meal, score)}
      />
    </DSRow>
  );
}

const styles = StyleSheet.create({
  actions: { alignItems: 'center' },
  heart: { paddingHorizontal: DSGrid[16] },
});
