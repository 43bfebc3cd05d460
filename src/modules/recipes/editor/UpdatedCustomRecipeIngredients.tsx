import { DSButton, DSGrid, DSQuantityAdjuster, DSRow, DSText } from 'design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Recipe } from '~/domain/meal/recipe';
import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { RecipeServingsList } from '~/shared/meal-logging/ingredients/RecipeServingsList';
import { TextServingsList } from '~/shared/meal-logging/ingredients/TextServingsList';
import { usePreviewIngredientRightActions } from '~/shared/meal-logging/ingredients/use-preview-ingredient-right-actions';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

import { RecipeQuantityModal } from './RecipeQuantityModal';
import { getMissingFoodScoresForRecipe } from './score-recipe';
import { useIngredientActions } from './use-ingredient-actions';

interface Props {
  recipe: Partial<Recipe>;
  setServes: (people: number) => void;
}

/** Shows the ingredients of the recipe. Those that match no food yet come first. */
export function UpdatedCustomRecipeIngredients({ recipe, setServes }: Props) {
  const lines = recipe.text_servings ?? [];
  const { dispatch } = useRecipeInEdit();
  useEffect(() => void dispatch(getMissingFoodScoresForRecipe()), [dispatch]);
  const actions = useIngredientActions();
  const [firstRow, setFirstRow] = useState<SwipeableRowHandle | null>(null);
  usePreviewIngredientRightActions(firstRow);

  return (
    <View style={styles.list}>
      <Serves people={recipe.number_of_servings || 1} setPeople={setServes} />
      {lines.length > 0 ? (
        <TextServingsList
          textServings={lines}
          onReplaceItem={actions.search}
          onRemoveItem={actions.removeLine}
        />
      ) : null}
      <RecipeServingsList
        firstRowRef={setFirstRow}
        servings={recipe.servings ?? []}
        onServingPress={actions.edit}
        onRemove={actions.remove}
        onSwapServing={actions.swap}
        onShowDetails={actions.showDetails}
      />
      <View style={styles.add}>
        <DSButton
          variant="primary"
          size="s"
          iconName="Plus"
          iconPosition="right"
          text={t('recipe-details.add-ingredient')}
          shouldFitContainer={false}
          onPress={() => actions.search()}
        />
      </View>
      <RecipeQuantityModal actions={actions} />
    </View>
  );
}

interface ServesProps {
  people: number;
  setPeople: (people: number) => void;
}

/** Shows the new number at once. Changes the recipe afterwards, because this re-renders the whole editor. */
function Serves({ people, setPeople }: ServesProps) {
  const [chosen, setChosen] = useState<number>();
  const shown = chosen ?? people;
  const choose = (wanted: number) => {
    setChosen(wanted);
    const put = () => {
      setPeople(wanted);
      setChosen((current) => (current === wanted ? undefined : current));
    };
    requestAnimationFrame(() => setTimeout(put));
  };
  return (
    <DSRow style={styles.serves}>
      <DSText typography="p3Light">{t('recipe-details.ingredients-servings-title')}</DSText>
      <DSQuantityAdjuster
        variant="secondary"
        value={shown}
        onIncrement={() => choose(shown + 1)}
        onDecrement={shown > 1 ? () => choose(shown - 1) : undefined}
      />
    </DSRow>
  );
}

const styles = StyleSheet.create({
  add: { alignSelf: 'center' },
  list: { gap: DSGrid[8] },
  serves: { alignItems: 'center', justifyContent: 'space-between' },
});
