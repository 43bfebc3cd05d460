import { DSButton, DSColors, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useIsInMealLoggingFlow } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/create-recipes';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { AddToLoggedMealButton } from '../AddToLoggedMealButton';
import type { useSaveRecipeInEdit } from './use-save-recipe-in-edit';

interface Props {
  saving: ReturnType<typeof useSaveRecipeInEdit>;
  isNewRecipe: boolean;
}

/** Saves the recipe. While a meal is being logged, a second button adds the recipe to this meal. */
export function UpdatedCustomRecipeEditScreenCTA({ saving, isNewRecipe }: Props) {
  const isInMealLoggingFlow = useIsInMealLoggingFlow();
  const slowText = saving.onItsWay && t('saving.slow');
  const kind = isNewRecipe ? 'save-new-recipe' : 'save-recipe';
  return (
    <View style={styles.buttons}>
      {isInMealLoggingFlow ? (
        <>
          <DSButton
            variant="quaternary"
            size="xl"
            text={t('create-recipes.save-recipe-meal-logging')}
            slowText={slowText}
            onPress={saving.save}
          />
          <AddToLoggedMealButton onPress={saving.addToMeal} />
        </>
      ) : (
        <DSButton
          variant="primary"
          size="xl"
          text={t(`create-recipes.${kind}.text`)}
          slowText={slowText}
          accessibilityHint={t(`create-recipes.${kind}.a11yHint`)}
          onPress={saving.save}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    backgroundColor: DSColors.surfacePrimary,
    gap: DSGrid[8],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[16],
  },
});
