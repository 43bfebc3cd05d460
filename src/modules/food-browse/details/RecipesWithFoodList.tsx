import { DSGrid, DSText, FadeIn } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';

import { allCuisines } from '~/domain/meal/cuisines';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import { useGetByFoodParentQuery } from '~/services/recipe-controller/endpoints';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { RecipeCardItem } from '~/shared/recipes/RecipeCardItem';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { setRecipe } from '~/store/slices/recipe';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';
import { CapitalizeString } from '~/utils/format-text';
import { useSearchNavigation } from '~/utils/navigation';

import { Section } from './Section';

/** Shows recipes that contain the food. Renders nothing if there are none. */
export function RecipesWithFoodList({ foodId }: { foodId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const country = useStudyCountry();
  const { currentData: recipes } = useGetByFoodParentQuery({ foodId, country, withScores: true });
  if (!recipes?.length) return null;

  const open = (recipe: ServerRecipe) => {
    dispatch(setRecipe(recipe));
    navigation.navigate('RecipeDetails', { recipeId: recipe.id, source: 'food_details' });
  };

  return (
    <FadeIn>
      <Section>
        <View style={styles.section}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {t('food-details.recipes-section.title')}
          </DSText>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.list}
            contentContainerStyle={styles.cards}
          >
            {recipes.map((recipe) => (
              <RecipeCardItem
                key={recipe.id}
                recipeId={recipe.id}
                primaryLabel={recipe.name}
                secondaryLabel={cuisineOf(recipe)}
                imageUrl={photoUrls(recipe)}
                score={recipeScoreOf(recipe)}
                source="recipe_details"
                onPress={() => open(recipe)}
              />
            ))}
          </ScrollView>
        </View>
      </Section>
    </FadeIn>
  );
}

const cuisineOf = ({ tags = [] }: ServerRecipe) => {
  const cuisine = tags.find((tag) => allCuisines.some((known) => known === tag));
  return cuisine && CapitalizeString(cuisine);
};

const styles = StyleSheet.create({
  cards: { gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  list: { marginHorizontal: -DSGrid[16] },
  section: { gap: DSGrid[16] },
});
