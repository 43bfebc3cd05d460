import { DSColors, DSGrid, DSHeader, DSText, Touchable } from 'design-system';
import { useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import {
  useFoodTabCustomRecipeRailsQuery,
  type RecipeRail as Rail,
} from '~/services/recipe-service/endpoints';
import { CompanionRailContentLoading } from '~/shared/companion/CompanionRailContentLoading';
import { CompanionRecipeListItem } from '~/shared/companion/CompanionRecipeListItem';
import { COMPANION_RAIL_ITEM_GAP, companionListItemDimensions } from '~/shared/companion/layout';
import { useRecipeCards, type RecipeCards } from '~/shared/companion/use-recipe-cards';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';
import { CapitalizeString } from '~/utils/format-text';
import { useAppNavigation } from '~/utils/navigation';

/** The service chooses the rails. */
const railDefinition: never[] = [];

/** Recipes that go together, a rail for each idea. */
export function RecipeRailGroup() {
  const country = useStudyCountry() ?? 'GB';
  const { data: rails = [], isFetching } = useFoodTabCustomRecipeRailsQuery({ country, railDefinition });
  const { cards, planSheet } = useRecipeCards('foods-tab');
  if (isFetching) {
    return (
      <View style={styles.block}>
        <CompanionRailContentLoading
          itemWidth={companionListItemDimensions.width}
          itemHeight={240}
          numberOfItems={5}
        />
      </View>
    );
  }
  return (
    <>
      {rails.map((rail) => (
        <RecipeRail key={rail.rail_name} rail={rail} cards={cards} />
      ))}
      {planSheet}
    </>
  );
}

function RecipeRail({ rail, cards }: { rail: Rail; cards: RecipeCards }) {
  const navigation = useAppNavigation();
  const railName = rail.rail_name;
  const railRank = Number(rail.rail_rank);
  const reportViewed = useViewReports({ railName, railRank });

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

  const renderRecipe = ({ item: recipe, index: recipeRank }: { item: ServerRecipe; index: number }) => {
    const { id } = recipe;
    const context = { railName, railRank, recipeRank, foodsTabSource: 'rail' } as const;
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
  };

  return (
    <View style={styles.block}>
      <DSHeader
        header={CapitalizeString(railName)}
        headerTypography="p1Regular"
        rightItemProps={{ type: 'icon', iconName: 'ArrowRightSmallCentreAligned' }}
        onPress={openAll}
      />
      <FlatList
        horizontal
        data={rail.recipes}
        keyExtractor={({ id }) => id}
        renderItem={renderRecipe}
        initialNumToRender={2}
        ListFooterComponent={
          <Touchable accessibilityRole="button" onPress={openAll} style={styles.viewAll}>
            <DSText typography="p2Light">{t('foods.view-all')}</DSText>
          </Touchable>
        }
        viewabilityConfig={IN_VIEW}
        onViewableItemsChanged={reportViewed}
        showsHorizontalScrollIndicator={false}
        snapToInterval={companionListItemDimensions.width + COMPANION_RAIL_ITEM_GAP}
        decelerationRate="fast"
        style={styles.rail}
        contentContainerStyle={styles.recipes}
      />
    </View>
  );
}

/** Returns what tells once of each recipe that comes into view. */
function useViewReports(rail: { railName: string; railRank: number }) {
  // The list takes no other function later.
  const [reportViewed] = useState(() => {
    const reported = new Set<string>();
    return ({ changed }: { changed: ViewToken<ServerRecipe>[] }) => {
      for (const { item, index, isViewable } of changed) {
        if (!isViewable || reported.has(item.id)) continue;
        reported.add(item.id);
        analyticsService.track({
          type: 'foods_tab_recipe_rail_viewed',
          source: 'foods-tab',
          ...rail,
          recipeId: item.id,
          recipeRank: index,
        });
      }
    };
  });
  return reportViewed;
}

const IN_VIEW = { itemVisiblePercentThreshold: 50 };

const styles = StyleSheet.create({
  block: {
    backgroundColor: DSColors.surfacePrimary,
    gap: DSGrid[16],
    marginBottom: DSGrid[16],
    padding: DSGrid[16],
  },
  rail: { marginHorizontal: -DSGrid[16] },
  recipes: { gap: COMPANION_RAIL_ITEM_GAP, paddingHorizontal: DSGrid[16] },
  viewAll: { alignItems: 'center', flex: 1, justifyContent: 'center', width: 96 },
});
