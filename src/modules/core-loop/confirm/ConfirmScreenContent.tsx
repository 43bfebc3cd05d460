import { DSDefaultScreenHorizontalPadding, DSGrid, DSRectLoader, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { MealNutritionalInfo } from '~/shared/food/MealNutritionalInfo';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { ScoreCardSection } from '~/shared/scores/ScoreCardSection';
import { useBugReportContext } from '~/shared/support/use-bug-report-context';
import { selectIsMealLoading } from '~/store/slices/core-loop';
import { updateMealName } from '~/store/slices/core-loop-meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { MealExplanationSection } from './explanation/MealExplanationSection';
import { IngredientsList } from './ingredients/IngredientsList';
import type { MealState } from './meal-state/use-meal-state';
import { AnimatedEditableTitle } from './title/AnimatedEditableTitle';
import { useAutosetMealTitle } from './use-autoset-meal-title';
import { useInitialMeal } from './use-initial-meal';
import { useQuantitySheet } from './use-quantity-sheet';

interface Props {
  mealState: MealState;
  /** If true, the member can't change the meal: it is being logged, and the changes wouldn't be saved. */
  isReadOnly: boolean;
  /**
   * True inside the app's modal. Before another screen opens from there, the modal closes and the confirm
   * screen opens.
   */
  shouldPushConfirmScreenOnNavigation?: boolean;
}

/** Shows the meal's name, score, explanation, ingredients and nutrition. */
export function ConfirmScreenContent({
  mealState,
  isReadOnly,
  shouldPushConfirmScreenOnNavigation = false,
}: Props) {
  const { meal, mealName, mealScore, ingredients, imageSource } = mealState;
  const { dispatch } = useMealInConfirmation();
  const isMealLoading = useAppSelector(selectIsMealLoading);
  useInitialMeal(mealState);
  useAutosetMealTitle({ ingredients });
  useQuantitySheet();
  useBugReportContext('mealId', meal?.id);
  useBugReportContext('foodIds', ingredients.map(({ id }) => id).join(', '));

  return (
    // Without `collapsable={false}`, phones remove this view whenever it has no style. The meal would
    // disappear each time.
    <View collapsable={false} style={isReadOnly && styles.still}>
      <View style={styles.padded}>
        <AnimatedEditableTitle
          title={mealName ?? ''}
          onTitleEdited={(name) => dispatch(updateMealName(name))}
        />
        <ScoreCardSection
          mealScoreValue={mealState.mealScoreValue}
          isScoreAwaited={isMealLoading || mealState.isMealScoring}
          ingredients={mealScore?.meal?.dishes?.[0]?.servings}
          mealUPFClassification={mealScore?.upfClassification}
          shouldShowUPFClassification={mealScore?.showUpfClassification}
          imageSource={imageSource}
          shouldPushConfirmScreenOnNavigation={shouldPushConfirmScreenOnNavigation}
        />
        <MealExplanationSection
          meal={mealScore}
          isScoreCurrent={mealState.isMealScoreCurrent}
          mealId={meal?.id}
          mealName={mealName}
          ingredients={ingredients}
        />
        {isMealLoading ? (
          <View style={styles.loader}>
            <DSRectLoader />
          </View>
        ) : null}
      </View>
      {!isMealLoading && meal?.dishes?.[0]?.id ? (
        <>
          <IngredientsList
            ingredients={ingredients}
            header={
              <DSText typography="p1Regular" accessibilityRole="header" style={styles.heading}>
                {t('meal-confirmation-screen.ingredients')}
              </DSText>
            }
            shouldPushConfirmScreenOnNavigation={shouldPushConfirmScreenOnNavigation}
          />
          <View style={styles.nutrition}>
            <MealNutritionalInfo
              score={mealScore?.score}
              macros={ingredients.length > 0 ? mealScore?.nutritionMacros : {}}
            />
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: DSGrid[12], marginHorizontal: DSDefaultScreenHorizontalPadding },
  loader: { borderRadius: DSGrid[16], height: DSGrid[72], overflow: 'hidden' },
  nutrition: { marginTop: DSGrid[32] },
  padded: { paddingHorizontal: DSDefaultScreenHorizontalPadding },
  still: { pointerEvents: 'none' },
});
