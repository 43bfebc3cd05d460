import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { DSMiniFoodItem } from 'design-system/blocks/lists/DSMiniFoodItem';
import { useMeasureScale } from 'design-system/blocks/text/use-measure-scale';
import { Activity, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Food } from '~/domain/meal/food';
import { useGetFoodBrowseGutBoostersSuppressorsQuery } from '~/services/user-test-results/endpoints';
import { FoodFavouriteButton } from '~/shared/favourites/FoodFavouriteButton';
import { Loaded } from '~/shared/lists/Loaded';
import { useGutTests } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { InsightsCard } from './InsightsCard';
import { sortNewBoostersFirst } from './sort-boosters';

/** Number of foods in a row, if there is enough room. */
const FOODS_PER_ROW = 4;
const MOST_FOODS = 2 * FOODS_PER_ROW;

/**
 * Shows foods that feed the good bacteria that the member has in low amounts. Only appears with the latest
 * test.
 */
export function GutBoosters({ testingCycle }: { testingCycle: number }) {
  const latest = useGutTests().at(-1);
  if (!latest?.results.microbiome?.boosters.length) return null;
  // Hidden instead of unmounted, so that the card is back at once when the member returns to the latest test.
  return (
    <Activity mode={testingCycle === latest.testing_cycle ? 'visible' : 'hidden'}>
      <GutBoostersCard />
    </Activity>
  );
}

const GutBoostersCard = memo(function GutBoostersCard() {
  const earlierIds = useGutTests()
    .slice(0, -1)
    .flatMap(({ results }) => results.microbiome?.boosters.map(({ food_id }) => food_id) ?? []);
  const navigation = useAppNavigation();
  const scale = useMeasureScale();
  const boosters = useGetFoodBrowseGutBoostersSuppressorsQuery();

  const openAll = () =>
    navigation.navigate('SearchStack', {
      screen: 'FoodBrowse',
      params: { category: { search_name: 'gut_boosters', name: 'Gut Boosters' }, type: 'foods' },
      flow: 'browse',
    });

  return (
    <InsightsCard
      isPressableIconOnly
      title={t('results-playback.microbiome-report.gut-boosters.card.title')}
      body={t('results-playback.microbiome-report.gut-boosters.card.body')}
      insight="gut-boosters"
      onPress={openAll}
    >
      <Loaded
        query={boosters}
        isPart
        failure={{ title: t('results-playback.microbiome-report.gut-boosters.error') }}
      >
        {({ gut_boosters }) => (
          <View style={[styles.foods, { maxWidth: FOODS_PER_ROW * DSGrid[80] * scale }]}>
            {sortNewBoostersFirst(gut_boosters, earlierIds)
              .slice(0, MOST_FOODS)
              .map((food, place) => (
                // The heart of each food overlaps the next food, so earlier foods have to be on top.
                <View key={food.id} style={{ zIndex: MOST_FOODS - place }}>
                  <MiniFoodItem food={food} />
                </View>
              ))}
          </View>
        )}
      </Loaded>
    </InsightsCard>
  );
});

const MiniFoodItem = ({ food }: { food: Food }) => (
  <View>
    <DSMiniFoodItem title={food.name} imageUrl={food.photos?.[0]?.url} score={food.score ?? undefined} />
    <View style={styles.heart}>
      <FoodFavouriteButton id={food.id} itemName={food.name} iconSize={24} source="results_playback" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  foods: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: DSGrid[8],
  },
  heart: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    position: 'absolute',
    right: -4,
    top: 22,
  },
});
