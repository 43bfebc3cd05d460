import { format } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSImage, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useGetMealQuery } from '~/services/journal/endpoints';
import type { MacroTotals, ReadinessMealItem } from '~/services/scoring/types';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { createReadinessScoreMealHistoryItemTappedEvent } from '~/shared/readiness/readiness-events';
import { ScoreBadge } from '~/shared/scores/ScoreBadge';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import { NutritionInfoFooter } from './NutritionInfoFooter';

interface Props {
  meals?: readonly ReadinessMealItem[];
  /** Total of all meals. */
  macros?: MacroTotals;
  title?: string;
  shouldShowScores?: boolean;
  /**
   * If true, the first row isn't rounded like the start of a list, because something above it belongs to the
   * list.
   */
  shouldDisableFirstItemBorderRadius?: boolean;
  onPress?: () => void;
}

/** A list of logged meals, with their total nutrition. Pressing a meal opens its details. */
export function MealHistoryList({
  meals = [],
  macros,
  title,
  shouldShowScores = true,
  shouldDisableFirstItemBorderRadius = false,
  onPress,
}: Props) {
  const navigation = useAppNavigation();
  if (meals.length === 0) return null;

  const open = (item: ReadinessMealItem) => {
    onPress?.();
    freemiumAnalyticsService.track(
      createReadinessScoreMealHistoryItemTappedEvent(item.meal?.name, item.score),
    );
    navigation.navigate('MealsDetail', { meal: item });
  };
  return (
    <View>
      {title ? (
        <DSText typography="p1Regular" accessibilityRole="header" style={styles.title}>
          {title}
        </DSText>
      ) : null}
      <View style={styles.rows}>
        {meals.map((item, index) => (
          <FreemiumListItem
            key={item.id ?? `meal-history-item-${index}`}
            isFirst={index === 0 && !shouldDisableFirstItemBorderRadius}
            isLast={false}
            left={
              item.meal?.id ? (
                <MealHistoryListItemImage mealId={item.meal.id} />
              ) : (
                <View style={styles.photo} />
              )
            }
            middle={
              <View style={styles.texts}>
                <DSText typography="p2Regular">{item.meal?.name}</DSText>
                {item.meal?.start_at ? (
                  <DSText typography="p3Light" color="textSecondary">
                    {format(newDateWithArgs(item.meal.start_at), 'h:mm a', { locale: enUS })}
                  </DSText>
                ) : null}
              </View>
            }
            right={shouldShowScores ? <ScoreBadge score={item.score} /> : undefined}
            onPress={() => open(item)}
          />
        ))}
        <View style={styles.footer}>
          <NutritionInfoFooter macros={macros} />
        </View>
      </View>
    </View>
  );
}

function MealHistoryListItemImage({ mealId }: { mealId: string }) {
  const { data: meal } = useGetMealQuery(mealId);
  const photo = usePhotoSource(meal?.dishes[0]);
  if (photo) return <DSImage source={photo} style={styles.photo} />;
  return (
    <View style={styles.photo}>
      {meal ? <DSIcon name="GlassFood" size="l" color="textSecondary" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    backgroundColor: DSColors.surfacePrimary,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    borderRadius: DSBorderRadius[4],
    padding: DSGrid[16],
  },
  photo: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    height: DSGrid[64],
    justifyContent: 'center',
    width: DSGrid[64],
  },
  rows: { gap: DSGrid[2] },
  texts: { flex: 1, gap: DSGrid[4] },
  title: { marginBottom: DSGrid[12] },
});
