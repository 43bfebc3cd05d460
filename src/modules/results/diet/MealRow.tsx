import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText, Touchable } from 'design-system';
import { SwipeableRow } from 'design-system/blocks/lists/SwipeableRow';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import { AvoidOrphans } from 'design-system/blocks/text/avoid-orphans';
import { format } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import type { MealWithScore } from '~/services/journal/types';
import { MealFavouriteButton } from '~/shared/favourites/MealFavouriteButton';
import { getDishTitle } from '~/shared/meal-logging/meal-titles';
import { useMealPhotoSource } from '~/shared/meal-logging/use-meal-photo-source';
import { openLoggedMeal } from '~/shared/test-programme/timeline/open-journal-items';
import { useAppDispatch } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';

/**
 * A logged meal. Tapping it opens the meal, and swiping left shows the button that adds it to the favourites.
 */
export function MealRow({ meal }: { meal: MealWithScore }) {
  const dispatch = useAppDispatch();
  const photo = useMealPhotoSource(meal);
  const heart = (
    <MealFavouriteButton
      source="diet_assessment_meals"
      mealId={meal.id}
      mealName={meal.name}
      mealDishes={meal.dishes}
    />
  );
  return (
    <SwipeableRow swipeContent={{ view: heart, width: DSGrid[80] }}>
      <Touchable
        accessibilityRole="button"
        onPress={() => dispatch(openLoggedMeal(meal))}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <DSText typography="p2Regular" numberOfLines={2}>
            {AvoidOrphans(meal.dishes.map(getDishTitle).join(', '))}
          </DSText>
          <DSText typography="p4Light" color="textTertiary">
            {format(newDateWithArgs(meal.start_at), 'E, d LLL yyyy - HH:mm')}
          </DSText>
        </View>
        <View style={styles.pictures}>
          <FoodScoreIndicator size="medium" score={meal.score} style={styles.score} />
          {photo ? <DSImage source={photo} resizeMode="cover" style={styles.photo} /> : null}
        </View>
      </Touchable>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: DSGrid[24],
  },
  pressed: { backgroundColor: DSColors.surfaceQuaternary },
  texts: { gap: DSGrid[4], paddingRight: DSGrid[8], width: '65%' },
  pictures: { alignItems: 'center', flexDirection: 'row' },
  score: {
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    borderWidth: 2,
    marginRight: -DSGrid[16],
    zIndex: 1,
  },
  photo: { borderRadius: DSBorderRadius.full, height: DSGrid[72], width: DSGrid[72] },
});
