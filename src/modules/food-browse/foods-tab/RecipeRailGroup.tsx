import { DSColors, DSGrid, DSHeader } from 'design-system';
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import {
  useFoodTabCustomRecipeRailsQuery,
  type RecipeRail as RailRecord,
} from '~/services/recipe-service/endpoints';
import { CompanionRailContentLoading } from './CompanionRailContentLoading';
import { CompanionRecipeListItem } from '~/shared/companion/CompanionRecipeListItem';
import { companionListItemDimensions } from '~/shared/companion/layout';
import { Rail } from '~/shared/companion/Rail';
import { useRecipeCards, type RecipeCards } from '~/shared/companion/use-recipe-cards';
import { Loaded } from '~/shared/lists/Loaded';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { formatDuration } from '~/utils/format-dates';
import { CapitalizeString } from '~/utils/format-text';
import { useAppNavigation } from '~/utils/navigation';

import { useCustomRecipeRail } from './use-custom-recipe-rail';

/** Shows several rails of recipes, each with a theme. */
export function RecipeRailGroup() {
  const country = useStudyCountry() ?? 'GB';
  const railDefinition = useCustomRecipeRail();
  const rails = useFoodTabCustomRecipeRailsQuery({ country, railDefinition });
  const { cards, planSheet } = useRecipeCards('foods-tab');
  const loading = (
    <View style={styles.block}>
      <CompanionRailContentLoading
        itemWidth={companionListItemDimensions.width}
        itemHeight={240}
        numberOfItems={5}
      />
    </View>
  );
  return (
    <>
      <Loaded query={rails} isPart placeholder={loading}>
        {(data) => data.map((rail) => <RecipeRail key={rail.rail_name} rail={rail} cards={cards} />)}
      </Loaded>
      {planSheet}
    </>
  );
}

const RecipeRail = memo(function RecipeRail({ rail, cards }: { rail: RailRecord; cards: RecipeCards }) {
  const navigation = useAppNavigation();
  const railName = rail.rail_name;
  const railRank = Number(rail.rail_rank);

  const openAll = () => {
    analyticsService.track({
      type: 'foods_tab_recipe_rail_tapped',
      sourceOrigin: 'foods-tab',
      railName,
      railRank,
    });
    navigation.navigate('SearchStack', {
      screen: 'RecipeRailBrowse',
      params: { railName, railRank, railFilters: rail.rail_filters, source: 'foods-tab' },
    });
  };

  const viewed = useRef(new Set<string>());
  const reportViewed = (inView: { item: ServerRecipe; place: number }[]) => {
    for (const { item, place: recipeRank } of inView) {
      if (viewed.current.has(item.id)) continue;
      viewed.current.add(item.id);
      analyticsService.track({
        type: 'foods_tab_recipe_rail_viewed',
        source: 'foods-tab',
        railName,
        railRank,
        recipeId: item.id,
        recipeRank,
      });
    }
  };

  return (
    <View style={styles.block}>
      <DSHeader
        header={CapitalizeString(railName)}
        headerTypography="p1Regular"
        rightItemProps={{ type: 'icon', iconName: 'ArrowRightSmallCentreAligned' }}
        onPress={openAll}
      />
      <Rail
        items={rail.recipes}
        renderItem={(recipe, recipeRank) => (
          <RecipeCard
            recipe={recipe}
            recipeRank={recipeRank}
            railName={railName}
            railRank={railRank}
            cards={cards}
          />
        )}
        onViewAll={openAll}
        onItemsViewed={reportViewed}
      />
    </View>
  );
});

interface CardProps {
  recipe: ServerRecipe;
  recipeRank: number;
  railName: string;
  railRank: number;
  cards: RecipeCards;
}

/** Memoised: a rail adds its cards one by one, which would otherwise re-render the others each time. */
const RecipeCard = memo(function RecipeCard({ recipe, cards, ...place }: CardProps) {
  const navigation = useAppNavigation();
  const { id } = recipe;
  const context = { ...place, foodsTabSource: 'rail' } as const;
  const open = () => {
    analyticsService.track({
      type: 'foods_tab_recipe_tapped',
      sourceOrigin: 'foods-tab',
      recipeId: id,
      ...context,
    });
    navigation.navigate('SearchStack', {
      screen: 'RecipeDetails',
      params: { recipeId: id, source: 'foods-tab', foodsTabContextValues: context },
    });
  };
  return (
    <CompanionRecipeListItem
      recipe={recipe}
      subtitle={formatDuration(getRecipeTotalTime(recipe))}
      imageUrl={photoUrls(recipe)}
      score={recipeScoreOf(recipe)}
      cards={cards}
      place={context}
      onPress={open}
    />
  );
});

const styles = StyleSheet.create({
  block: {
    backgroundColor: DSColors.surfacePrimary,
    gap: DSGrid[16],
    marginBottom: DSGrid[16],
    padding: DSGrid[16],
  },
});
