import { memo } from 'react';

import { CompanionRecipeListItem } from '~/shared/companion/CompanionRecipeListItem';
import { useRecipeCards, type RecipeCards } from '~/shared/companion/use-recipe-cards';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent, useComponentPayload } from '../list/component-context';
import { CompanionRail } from '../templates/CompanionRail';
import { useGetScoredPayloadRecipes, type RailRecipe, type RecipeType } from './scored-recipes';

const titles: Record<RecipeType, () => string> = {
  gutBoosters: () => t('companion.recipe-recommendations.gut-boosters.title'),
  highFibre: () => t('companion.recipe-recommendations.fibre.title'),
  breakfast: () => t('companion.recipe-recommendations.breakfast.title'),
  highProtein: () => t('companion.recipe-recommendations.protein.title'),
  lowerQualityFat: () => t('companion.personalised-recipes.low-quality-fats.title'),
  upf: () => t('companion.personalised-recipes.upfs.title'),
  score: () => t('companion.personalised-recipes.kiv-score.title'),
};

/** A rail with one type of recipes. */
function RecipeRail({ type }: { type: RecipeType }) {
  const { name: componentName } = useCompanionComponent().companionComponent;
  const recipes = useGetScoredPayloadRecipes(useComponentPayload(), type);
  if (recipes.length === 0) throw new Error(`No recipes found in companion component: ${componentName}`);
  return <Recipes componentName={componentName} type={type} recipes={recipes} />;
}

interface RecipesProps {
  componentName: string;
  type: RecipeType;
  recipes: RailRecipe[];
}

const Recipes = memo(function Recipes({ componentName, type, recipes }: RecipesProps) {
  const navigation = useAppNavigation();
  const { cards, planSheet } = useRecipeCards('companion');
  const title = titles[type]();
  return (
    <>
      <CompanionRail
        title={title}
        onPress={() => navigation.navigate('CompanionRecipes', { title, recipeType: type, componentName })}
        data={recipes}
        renderContent={(recipe, index) => <RecipeCard recipe={recipe} index={index} cards={cards} />}
      />
      {planSheet}
    </>
  );
});

interface CardProps {
  recipe: RailRecipe;
  index: number;
  cards: RecipeCards;
}

const RecipeCard = memo(function RecipeCard({ recipe, index: contentIndex, cards }: CardProps) {
  const navigation = useAppNavigation();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const { id, name, record, imageUrl, score, subtitle } = recipe;
  const tapContent = (location?: string) =>
    handleCompanionComponentContentTapped({ contentId: id, contentIndex, contentTitle: name }, location);
  return (
    <CompanionRecipeListItem
      recipe={record ?? { id, name }}
      imageUrl={imageUrl}
      score={score}
      subtitle={subtitle}
      cards={cards}
      onButtonPress={tapContent}
      onPress={() => {
        tapContent();
        navigation.navigate('SearchStack', { screen: 'RecipeDetails', params: { recipeId: id } });
      }}
    />
  );
});

export const CompanionGutBoostersRecipes = () => <RecipeRail type="gutBoosters" />;
export const CompanionHighFibreRecipes = () => <RecipeRail type="highFibre" />;
export const CompanionBreakfastRecipes = () => <RecipeRail type="breakfast" />;
export const CompanionHighProteinRecipes = () => <RecipeRail type="highProtein" />;

const typeOfVariant: Record<string, RecipeType> = {
  FIBRE: 'highFibre',
  LOWER_QUALITY_FAT: 'lowerQualityFat',
  UPF: 'upf',
  KIV_SCORE: 'score',
};

/** Recommends recipes to the member. The service chooses their type with `variant`. */
export function CompanionPersonalisedRecipes() {
  const { name, variant = '' } = useCompanionComponent().companionComponent;
  const type = typeOfVariant[variant];
  if (!type) throw new Error(`Unexpected variant ${variant} in ${name}`);
  return <RecipeRail type={type} />;
}
