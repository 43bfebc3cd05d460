import { DSBorderRadius, DSColors, DSIcon, DSImage, DSPressableScale } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { RewardedFood } from '~/services/rewards/types';
import '~/translations/en/plants-counter';
import { t } from '~/translations/i18n';
import { FreemiumMealsAndFoodsScreens, useAppNavigation } from '~/utils/navigation';

import { createPlantCounterPagePlantTappedEvent } from '../analytics/progress-events';

interface Props {
  /** Missing for an empty cell. */
  plant?: RewardedFood;
  index: number;
  totalPlants: number;
  size: number;
}

export function PlantGridItem({ plant, index, totalPlants, size }: Props) {
  const navigation = useAppNavigation();
  const square = [styles.cell, { height: size, width: size }];
  if (!plant) {
    return (
      <View style={square}>
        <DSIcon name="Plant" size="l" color="tealDecorative" />
      </View>
    );
  }

  const photo = plant.photos?.[0]?.url;
  return (
    <DSPressableScale
      accessibilityLabel={t('plants-counter-screen.plant-card.accessibility-label', {
        index: index + 1,
        name: plant.name,
      })}
      style={square}
      onPress={() => {
        navigation.navigate(FreemiumMealsAndFoodsScreens.FreemiumFoodDetails, { foodId: plant.id });
        freemiumAnalyticsService.track(createPlantCounterPagePlantTappedEvent(totalPlants));
      }}
    >
      {photo ? (
        <DSImage source={{ uri: photo }} style={styles.photo} />
      ) : (
        <DSIcon name="GlassFood" size="l" color="textQuaternary" />
      )}
    </DSPressableScale>
  );
}

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    justifyContent: 'center',
  },
  photo: { borderRadius: DSBorderRadius[16], height: '100%', width: '100%' },
});
