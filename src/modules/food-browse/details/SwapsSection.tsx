import { DSFoodItemCard, DSGrid, DSScreenColumn, DSText } from 'design-system';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Food } from '~/domain/meal/food';
import { photoUrls } from '~/domain/meal/meal-pictures';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';
import { useSearchNavigation } from '~/utils/navigation';

/** Lists better alternatives to the food. */
export function SwapsSection({ foodId, swaps }: { foodId: string; swaps: readonly Food[] }) {
  const navigation = useSearchNavigation();
  const window = useWindowDimensions();
  const width = Math.min(window.width, DSScreenColumn.maxWidth) * 0.65;

  const open = (swapId: string) => {
    analyticsService.track({ type: 'food_details_swap_press', currentFoodId: foodId, swapId });
    navigation.push('FoodDetails', { foodId: swapId });
  };

  return (
    <View style={styles.section}>
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('food-details.swaps-section.title')}
      </DSText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      >
        {swaps.map((swap) => {
          const uri = photoUrls(swap);
          return (
            <View key={swap.id} style={{ width }}>
              <DSFoodItemCard
                title={swap.name}
                score={swap.score}
                imageSource={uri ? { uri } : undefined}
                onPress={() => open(swap.id)}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  list: { marginHorizontal: -DSGrid[16] },
  section: { gap: DSGrid[16] },
});
