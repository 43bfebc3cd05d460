import { DSButton, DSGrid, DSRow } from 'design-system';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ServerRecipe } from '~/services/recipe-controller/types';
import { AddToJournalButton } from '~/shared/search-stack/AddToJournalButton';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  recipe: ServerRecipe;
  sourceOrigin?: string;
}

/** What a member does with a recipe: eat it, or plan to. Plans are for members who see scores. */
export function RecipeDetailsFooter({ recipe, sourceOrigin }: Props) {
  const navigation = useAppNavigation();
  const { flow } = use(SearchStackContext);
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const isPlanning = flow === 'meal-planning';
  const canPlan = isPlanning || areScoresShown;
  return (
    <DSRow style={styles.row}>
      {isPlanning ? null : (
        <View style={styles.button}>
          <AddToJournalButton
            recipe={recipe}
            addToJournalSource="kiv_recipe"
            variant={canPlan ? 'tertiary' : 'primary'}
            sourceOrigin={sourceOrigin}
          />
        </View>
      )}
      {canPlan ? (
        <View style={styles.button}>
          <DSButton
            variant="primary"
            size="xl"
            text={t('recipe-details.add-to-plan')}
            onPress={() => navigation.navigate('PlanLanding', { source: 'recipe', recipeToAdd: recipe })}
          />
        </View>
      ) : null}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  row: { gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
});
