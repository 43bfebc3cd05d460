import { DSButton, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { memo, useMemo, useRef, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MealType } from '~/domain/meal/meal-type';
import { getMealDisplayTime } from '~/shared/meal-logging/meal-display-time';
import { convertMultiDishTitle } from '~/shared/meal-logging/meal-titles';
import { selectMealLoggingDishes } from '~/shared/meal-logging/selectors';
import { getMealType } from '~/shared/meal-time/picker-intention';
import { rawMealLoggingMealTime, rawMealLoggingMealType } from '~/store/slices/meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatRelativeWithoutTime } from '~/utils/format-dates';
import { CapitalizeString } from '~/utils/format-text';
import { useToday } from '~/utils/use-today';

import { AddMealEditActionSheet, type EditSheetHandle } from './AddMealEditActionSheet';
import { DishNameInput, type MealNameHandle } from './DishNameInput';

const titles: Record<MealType, string> = {
  Breakfast: t('add-meal-screen.meal-title.breakfast'),
  Lunch: t('add-meal-screen.meal-title.lunch'),
  Dinner: t('add-meal-screen.meal-title.dinner'),
  Snack: t('add-meal-screen.meal-title.snack'),
};

const getMealDisplayTitle = (mealType: string): string =>
  titles[CapitalizeString(mealType) as MealType] ?? mealType;

function writeTime(time: string | undefined, today: Date): string {
  const day = formatRelativeWithoutTime(time ? newDateWithArgs(time) : today, false, 'E d LLL');
  return time ? `${day}, ${getMealDisplayTime(time)}` : day;
}

interface Props {
  nameRef: Ref<MealNameHandle>;
  isUpdatingExistingMeal: boolean;
  isPhotoLogging?: boolean;
  onDelete: () => void;
}

/** Shows the name, type and time of the meal, and lets the member change them. */
export const AddMealTiming = memo(function AddMealTiming({
  nameRef,
  isUpdatingExistingMeal,
  isPhotoLogging = false,
  onDelete,
}: Props) {
  const mealType = useAppSelector(rawMealLoggingMealType);
  const time = useAppSelector(rawMealLoggingMealTime);
  const dishes = useAppSelector(selectMealLoggingDishes);
  const name = useAppSelector((state) => state.mealLogging.meal?.name);
  const title = useMemo(() => getMealDisplayTitle(getMealType('edit', mealType)), [mealType]);
  // Updates the text if the screen stays open past midnight.
  const today = useToday();
  const timeText = useMemo(() => writeTime(time, today), [time, today]);
  const sheet = useRef<EditSheetHandle>(null);

  const [firstDish] = dishes ?? [];
  if (!dishes || !firstDish) return null;
  // If true, a new name for the meal doesn't rename the dishes.
  const isRecipeOrOneOfSeveral = dishes.length > 1 || Boolean(firstDish.created_from_recipe_id);
  const edit = () => (isUpdatingExistingMeal ? sheet.current?.show() : sheet.current?.showTimePicker());
  return (
    <View>
      <View style={styles.name}>
        <DishNameInput
          ref={nameRef}
          dishId={isRecipeOrOneOfSeveral ? undefined : firstDish.id}
          dishName={name || convertMultiDishTitle(dishes)}
          isPhotoLogging={isPhotoLogging}
        />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.buttons}>
        {[title, timeText].map((text) => (
          <DSButton
            key={text}
            variant="tertiary"
            size="s"
            iconName="EditLeftSimple"
            iconPosition="right"
            text={text}
            shouldFitContainer={false}
            onPress={edit}
          />
        ))}
      </ScrollView>
      <AddMealEditActionSheet ref={sheet} editing={isUpdatingExistingMeal} onDelete={onDelete} />
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: {
    gap: DSGrid[8],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingVertical: DSGrid[8],
  },
  name: { padding: DSGrid[16], paddingBottom: DSGrid[8] },
});
