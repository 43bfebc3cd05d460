import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSTopNavigation } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServerMeal } from '~/services/journal/types';
import { MealFavouriteButton } from '~/shared/favourites/MealFavouriteButton';
import { useShareMeal } from '~/shared/meal-logging/use-share-meal';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';

interface Props {
  /** The meal as it was saved; absent when it can't be kept or shared as it is now. */
  mealForFavouriting?: ServerMeal;
  handleGoBack: () => void;
}

export const AddMealTopNavigation = memo(function AddMealTopNavigation({
  mealForFavouriting: meal,
  handleGoBack,
}: Props) {
  const shareMeal = useShareMeal(meal);
  const items = meal && [
    <View key="favourite" testID="meal-favourite-button" style={styles.holder}>
      <MealFavouriteButton
        source="meal_details"
        mealId={meal.id}
        mealDishes={meal.dishes}
        mealName={meal.name}
      />
    </View>,
    <View key="share" style={styles.holder}>
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="Share"
        accessibilityLabel={t('add-meal-screen.share')}
        onPress={() => void shareMeal()}
      />
    </View>,
  ];
  return (
    <DSTopNavigation
      colorVariant="transparent"
      back={handleGoBack}
      rightItems={items && { defaultState: { items: items.map((item) => ({ item })) } }}
    />
  );
});

const styles = StyleSheet.create({
  holder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    height: DSGrid[32],
    justifyContent: 'center',
    width: DSGrid[32],
  },
});
