import { memo } from 'react';
import { View } from 'react-native';

import type { ServerMeal } from '~/services/journal/types';
import { MealFavouriteButton } from '~/shared/favourites/MealFavouriteButton';
import { useShareMeal } from '~/shared/meal-logging/use-share-meal';
import { PictureTopNavigation } from '~/shared/navigation/PictureTopNavigation';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';

interface Props {
  /**
   * The saved meal. Missing if it can't be made a favourite or shared, for example because it has unsaved
   * changes.
   */
  mealForFavouriting?: ServerMeal;
  handleGoBack: () => void;
}

export const AddMealTopNavigation = memo(function AddMealTopNavigation({
  mealForFavouriting: meal,
  handleGoBack,
}: Props) {
  const share = useShareMeal(meal);
  const heart = meal && (
    <View testID="meal-favourite-button">
      <MealFavouriteButton
        source="meal_details"
        mealId={meal.id}
        mealDishes={meal.dishes}
        mealName={meal.name}
      />
    </View>
  );
  return (
    <PictureTopNavigation
      back={handleGoBack}
      actions={heart && { heart, shareLabel: t('add-meal-screen.share'), share }}
    />
  );
});
