import { DSGrid, DSRow } from 'design-system';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { scoreNumberOf } from '~/shared/favourites/favourite-recipes';
import { AddToMealPlanButton } from '~/shared/planning/AddToMealPlanButton';
import { PlanningAddToPlanButton } from '~/shared/planning/PlanningAddToPlanButton';
import { AddToJournalButton } from '~/shared/search-stack/AddToJournalButton';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import type { RecipeProps } from './RecipeScreen';

/** What a member does with a recipe: eat it, or plan to. Plans are for members who see scores. */
export function RecipeDetailsFooter({ recipe, isCustom, source }: RecipeProps) {
  const { flow } = use(SearchStackContext);
  const canPlan = useAppSelector(selectShouldShowFoodScores);
  if (flow === 'meal-planning') {
    return (
      <View style={styles.single}>
        <PlanningAddToPlanButton recipe={recipe} score={scoreNumberOf(recipe)} />
      </View>
    );
  }
  return (
    <DSRow style={styles.row}>
      <View style={styles.button}>
        <AddToJournalButton
          recipe={recipe}
          addToJournalSource={isCustom && source ? source : 'kiv_recipe'}
          variant={canPlan ? 'tertiary' : 'primary'}
          sourceOrigin={source}
        />
      </View>
      {canPlan ? (
        <View style={styles.button}>
          <AddToMealPlanButton recipe={recipe} sourceOrigin={source} />
        </View>
      ) : null}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  row: { gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
  single: { paddingHorizontal: DSGrid[16] },
});
