import { DSButton, DSGrid, DSRow } from 'design-system';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';

import { AddToLoggedMealButton } from '../AddToLoggedMealButton';
import { AddToJournalButton } from './AddToJournalButton';
import { AddToMealPlanButton } from './AddToMealPlanButton';
import { useCookedRecipe } from './cooked-for';
import { PlanningAddToPlanButton } from './PlanningAddToPlanButton';
import type { RecipeProps } from './RecipeScreen';

interface Props extends RecipeProps {
  /** Set if the recipe was just saved for the first time. Called when the member taps "Done". */
  onDone?: () => void;
}

/** Buttons that add the recipe to a meal or to the meal plan. Plans are only for members who see scores. */
export function RecipeDetailsFooter({ recipe, isCustom, source, weekOffset, onDone }: Props) {
  const { flow } = use(SearchStackContext);
  const addToMeal = useNavigateToAddMealAndAddRecipe();
  const cooked = useCookedRecipe(recipe);
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  // Plans of past weeks can't be changed.
  const canPlan = areScoresShown && !onDone && (weekOffset ?? 0) >= 0;
  const doneButton = onDone ? (
    <View style={styles.button}>
      <DSButton variant="tertiary" size="xl" text={t('create-recipes.done')} onPress={onDone} />
    </View>
  ) : null;
  if (flow === 'meal-planning') {
    return (
      <DSRow style={styles.row}>
        {doneButton}
        <View style={styles.button}>
          <PlanningAddToPlanButton recipe={recipe} score={scoreNumberOf(recipe)} />
        </View>
      </DSRow>
    );
  }
  if (isCustom && flow === 'meal-logging') {
    return (
      <DSRow style={styles.row}>
        {doneButton}
        <View style={styles.button}>
          <AddToLoggedMealButton
            onPress={() =>
              addToMeal({ recipe: cooked, source: source ?? 'meal_logging', isNewRecipe: false })
            }
          />
        </View>
      </DSRow>
    );
  }
  // If the member comes from their plan, the recipe is already planned. The diary button is then the main
  // one.
  const isPlanned = isCustom && source === 'planning';
  const journalButton = (
    <View key="journal" style={styles.button}>
      <AddToJournalButton
        recipe={cooked}
        addToJournalSource={isCustom && source ? source : 'kiv_recipe'}
        variant={canPlan && !isPlanned ? 'tertiary' : 'primary'}
        sourceOrigin={source}
      />
    </View>
  );
  const planButton = canPlan ? (
    <View key="plan" style={styles.button}>
      <AddToMealPlanButton
        recipe={recipe}
        variant={isPlanned ? 'tertiary' : 'primary'}
        weekOffset={weekOffset}
        sourceOrigin={source}
      />
    </View>
  ) : null;
  return (
    <DSRow style={styles.row}>
      {doneButton}
      {isPlanned ? [planButton, journalButton] : [journalButton, planButton]}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  row: { gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
});
