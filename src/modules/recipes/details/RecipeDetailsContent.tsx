import { DSBorderRadius, DSColors, DSDivider, DSGrid, DSHeader, DSText } from 'design-system';
import { TabsHeader } from 'design-system/blocks/tabs/TabsHeader';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

import { ImportedRecipeDisclaimer } from './ImportedRecipeDisclaimer';
import { RecipeAbout } from './RecipeAbout';
import { RecipeFeedback } from './RecipeFeedback';
import { RecipeImpactOnYou } from './RecipeImpactOnYou';
import { RecipeIngredients } from './RecipeIngredients';
import { RecipeNutrition } from './RecipeNutrition';
import type { RecipeProps } from './RecipeScreen';

/** All that a recipe says, below its picture. */
export function RecipeDetailsContent({ recipe, isCustom = false }: Omit<RecipeProps, 'source'>) {
  const scores = typeof recipe.score === 'object' ? recipe.score : undefined;
  const hasSteps = Boolean(recipe.instructions_steps?.length);
  // Beside a method it is for members who see scores.
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const isNutritionShown = areScoresShown || isCustom || !hasSteps;
  const isWithoutSteps = !isCustom && recipe.instructions_steps?.length === 0;
  useEffect(() => {
    if (!isWithoutSteps) return;
    analyticsService.track({ type: 'recipe_with_no_instructions_viewed', recipeName: recipe.name });
  }, [isWithoutSteps, recipe.name]);

  return (
    <View style={styles.sections}>
      <RecipeAbout recipe={recipe} isCustom={isCustom} />
      <DSDivider />
      {scores ? (
        <>
          <RecipeImpactOnYou scores={scores} />
          <DSDivider />
        </>
      ) : null}
      {hasSteps ? (
        <RecipeInstructions recipe={recipe} isCustom={isCustom} />
      ) : (
        <RecipeWithoutSteps recipe={recipe} isCustom={isCustom} />
      )}
      {recipe.chefs_note ? (
        <View style={styles.step}>
          <DSText typography="p2Light">{t('recipe-details.chefs-notes')}</DSText>
          <View style={styles.note}>
            <DSText typography="p2Light">{recipe.chefs_note}</DSText>
          </View>
        </View>
      ) : null}
      <DSDivider />
      {scores && isNutritionShown ? <RecipeNutrition scores={scores} /> : null}
      {isCustom ? null : <RecipeFeedback recipe={recipe} />}
      {!isCustom && recipe.origin === 'recipe_import' ? <ImportedRecipeDisclaimer /> : null}
    </View>
  );
}

/** What goes in, and what to do with it. Both stay drawn, so that the amounts are kept. */
function RecipeInstructions({ recipe, isCustom }: Omit<RecipeProps, 'source'>) {
  const [activeTab, setActiveTab] = useState(0);
  const select = (tab: number) => {
    setActiveTab(tab);
    if (tab === 1) analyticsService.track({ type: 'recipe_method_opened' });
  };
  const panelOf = (tab: number) => (tab === activeTab ? undefined : styles.hidden);
  return (
    <>
      <TabsHeader
        tabTitles={[t('recipe-details.ingredients-tab-title'), t('recipe-details.method-tab-title')]}
        selectedIndex={activeTab}
        setSelectedIndex={select}
      />
      <View role="tabpanel" style={panelOf(0)}>
        <RecipeIngredients recipe={recipe} isCustom={isCustom} />
      </View>
      <View role="tabpanel" style={[styles.steps, panelOf(1)]}>
        {recipe.instructions_steps?.map(({ instruction }, index) => (
          <View key={index} style={styles.step}>
            <DSText typography="p2Regular">{t('recipe-details.method-step', { step: index + 1 })}</DSText>
            <DSText typography="p3Light">{instruction}</DSText>
          </View>
        ))}
      </View>
    </>
  );
}

/** Its method may stand on the website that it comes from. */
function RecipeWithoutSteps({ recipe, isCustom }: Omit<RecipeProps, 'source'>) {
  const { instruction_url } = recipe;
  const showInstructions = (url: string) => {
    analyticsService.track({ type: isCustom ? 'recipe_method_opened' : 'recipe_instructions_tapped' });
    void openUrlInAppBrowser(url);
  };
  return (
    <>
      {instruction_url ? (
        <>
          <DSHeader
            header={t('recipe-details.instructions')}
            headerTypography="p2Regular"
            rightItemProps={{ type: 'button', text: t('recipe-details.view-instructions') }}
            onPress={() => showInstructions(instruction_url)}
          />
          <DSDivider />
        </>
      ) : null}
      <DSText typography="p2Regular" accessibilityRole="header">
        {t('recipe-details.ingredients-tab-title')}
      </DSText>
      <RecipeIngredients recipe={recipe} isCustom={isCustom} />
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  note: { backgroundColor: DSColors.surfaceSecondary, borderRadius: DSBorderRadius[8], padding: DSGrid[16] },
  sections: { gap: DSGrid[24] },
  step: { gap: DSGrid[8] },
  steps: { gap: DSGrid[24] },
});
