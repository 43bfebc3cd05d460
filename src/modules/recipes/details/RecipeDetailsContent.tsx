import { DSBorderRadius, DSColors, DSDivider, DSGrid, DSHeader, DSIcon, DSRow, DSText } from 'design-system';
import { TabTitle } from 'design-system/blocks/tabs/Tab';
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

/** Shows everything about a recipe, below its picture. */
export function RecipeDetailsContent({ recipe, isCustom = false }: Omit<RecipeProps, 'source'>) {
  const scores = typeof recipe.score === 'object' ? recipe.score : undefined;
  const hasTabs = isCustom || Boolean(recipe.instructions_steps?.length);
  const [activeTab, setActiveTab] = useState<RecipeTab>('ingredients');
  // If a recipe of the catalogue has steps, only members who see scores also see its nutrition.
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const isNutritionShown = isCustom ? activeTab === 'ingredients' : areScoresShown || !hasTabs;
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
      {hasTabs ? (
        <RecipeInstructions
          recipe={recipe}
          isCustom={isCustom}
          activeTab={activeTab}
          setActiveTab={setActiveTab}
        />
      ) : (
        <RecipeWithoutSteps recipe={recipe} />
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
      {scores && isNutritionShown ? (
        <RecipeNutrition scores={scores} notCounted={recipe.text_servings ?? []} />
      ) : null}
      {isCustom ? null : <RecipeFeedback recipe={recipe} />}
      {!isCustom && recipe.origin === 'recipe_import' ? <ImportedRecipeDisclaimer /> : null}
    </View>
  );
}

type RecipeTab = 'ingredients' | 'method';

interface InstructionsProps extends Omit<RecipeProps, 'source'> {
  activeTab: RecipeTab;
  setActiveTab: (tab: RecipeTab) => void;
}

/** Shows the ingredients and the method in two tabs. The hidden one stays mounted. */
function RecipeInstructions({ recipe, isCustom, activeTab, setActiveTab }: InstructionsProps) {
  const steps = recipe.instructions_steps ?? [];
  // If the recipe has no steps, the method tab opens the website with the instructions.
  const website = steps.length > 0 ? undefined : recipe.instruction_url;
  const tabs: RecipeTab[] = steps.length > 0 || website ? ['ingredients', 'method'] : ['ingredients'];
  const titles = tabs.map((tab) => t(`recipe-details.${tab}-tab-title`));

  const select = (index: number) => {
    const tab = tabs[index] ?? activeTab;
    if (tab === 'method') analyticsService.track({ type: 'recipe_method_opened' });
    if (tab === 'method' && website) void openUrlInAppBrowser(website);
    else setActiveTab(tab);
  };
  const panelOf = (tab: RecipeTab) => (tab === activeTab ? undefined : styles.hidden);
  return (
    <>
      <View style={{ width: `${tabs.length * 50}%` }}>
        <TabsHeader
          tabTitles={titles}
          selectedIndex={tabs.indexOf(activeTab)}
          setSelectedIndex={select}
          bar={{ markColor: DSColors.textPrimary, markHeight: 1 }}
          renderTitle={(title, isActive) => (
            <DSRow style={styles.tab}>
              <TabTitle title={title} isActive={isActive} />
              {website && title === titles[1] ? <DSIcon name="Link" size="xs" color="textTertiary" /> : null}
            </DSRow>
          )}
        />
      </View>
      <View role="tabpanel" style={panelOf('ingredients')}>
        <RecipeIngredients recipe={recipe} isCustom={isCustom} />
      </View>
      <View role="tabpanel" style={[styles.steps, panelOf('method')]}>
        {steps.map(({ instruction }, index) => (
          <View key={index} style={styles.step}>
            <DSText typography="p2Regular">{t('recipe-details.method-step', { step: index + 1 })}</DSText>
            <DSText typography="p3Light">{instruction}</DSText>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Shows the ingredients of a catalogue recipe without steps. If the instructions are on a website, links to
 * it.
 */
function RecipeWithoutSteps({ recipe }: Pick<RecipeProps, 'recipe'>) {
  const { instruction_url } = recipe;
  const showInstructions = (url: string) => {
    analyticsService.track({ type: 'recipe_instructions_tapped' });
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
      <RecipeIngredients recipe={recipe} />
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  note: { backgroundColor: DSColors.surfaceSecondary, borderRadius: DSBorderRadius[8], padding: DSGrid[16] },
  sections: { gap: DSGrid[24] },
  step: { gap: DSGrid[8] },
  steps: { gap: DSGrid[24] },
  tab: { alignItems: 'center', gap: DSGrid[4] },
});
