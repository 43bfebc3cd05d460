import { DSColumn, DSGrid, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import type { MealScore, NutritionRecord } from '~/domain/meal/meal-score';
import type { ServerMeal } from '~/services/journal/types';
import { NutritionalInfoRow } from '~/shared/food/NutritionalInfoRow';
import { selectMealScores } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import { TaggedText } from '~/translations/TaggedText';
import '~/translations/en/journal';

const amountIn = ({ total_nutrition, scored_nutrition }: MealScore, nutrient: keyof NutritionRecord) =>
  total_nutrition?.[nutrient] ?? scored_nutrition?.[nutrient];

/** Counts a missing amount as 0. */
const sumOf = (scores: readonly MealScore[], nutrient: keyof NutritionRecord): number =>
  scores.reduce((sum, score) => sum + (amountIn(score, nutrient) ?? 0), 0);

/** Shows the total calories and nutrients of the day's meals. */
export function JournalDailyMacros({ meals }: { meals: readonly ServerMeal[] }) {
  const scores = useAppSelector((state) => selectMealScores(state, meals));
  const isKnown =
    meals.length === 0 || scores.some((score) => typeof amountIn(score, 'calories') === 'number');
  const macros = {
    carbohydrate: sumOf(scores, 'carbohydrate'),
    fat: sumOf(scores, 'fat'),
    protein: sumOf(scores, 'protein'),
    fibre: sumOf(scores, 'fibre'),
  };
  return (
    <DSColumn style={styles.column}>
      <DSText typography="p3Light" textAlign="center">
        <TaggedText
          text="journal.total-calories"
          values={{ calories: isKnown ? Math.floor(sumOf(scores, 'calories')) : '–' }}
          elements={{ bold: <DSText typography="p3Regular" /> }}
        />
      </DSText>
      <NutritionalInfoRow macros={isKnown ? macros : {}} />
    </DSColumn>
  );
}

const styles = StyleSheet.create({ column: { gap: DSGrid[16], padding: DSGrid[24] } });
