import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSImage, DSPressableScale, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import type { ReadinessDriver } from '~/services/scoring/types';
import { IngredientListItemImagePlaceholder } from '~/shared/food/IngredientListItemImagePlaceholder';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { createReadinessScoreDriversItemTappedEvent } from '~/shared/readiness/readiness-events';
import { ScoreBadge } from '~/shared/scores/ScoreBadge';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface DriverTexts {
  icon: IconName;
  label: 'fats' | 'plants' | 'fibre' | 'protein';
  texts: 'fat' | 'plants' | 'fibre' | 'protein';
}

const descriptions: Readonly<Record<ReadinessDriver['type'], DriverTexts>> = {
  HIGH_QUALITY_FATS: { icon: 'Fat', label: 'fats', texts: 'fat' },
  PLANT_DIVERSITY: { icon: 'Plant', label: 'plants', texts: 'plants' },
  FIBRE: { icon: 'Fiber', label: 'fibre', texts: 'fibre' },
  PROTEIN_QUALITY: { icon: 'Protein', label: 'protein', texts: 'protein' },
};

/** Returns an amount in whole grams, or as a number of plants, such as "12g" or "3 plants". */
export function getFormattedValue(type: ReadinessDriver['type'], value: number): string {
  if (type === 'PLANT_DIVERSITY') return `${value} plant${value > 1 ? 's' : ''}`;
  return value < 1 ? '<1g' : `${Math.round(value)}g`;
}

/**
 * Lists the parts of the score, such as fibre. Each row expands to show the foods behind it and the daily
 * target.
 */
export function ReadinessDriversList({ drivers = [] }: { drivers?: readonly ReadinessDriver[] }) {
  // Skips types that this version of the app doesn't know.
  const known = drivers.filter(({ type }) => type in descriptions);
  return (
    <View style={styles.list}>
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('recharge-score-screen.recharge-drivers.title')}
      </DSText>
      <View style={styles.rows}>
        {known.map((driver, index) => (
          <FreemiumListItem
            key={driver.type}
            isFirst={index === 0}
            isLast={index === known.length - 1}
            left={
              <View style={styles.icon}>
                <DSIcon name={descriptions[driver.type].icon} size="l" />
              </View>
            }
            middle={
              <View style={styles.texts}>
                <DSText typography="p2Regular">
                  {t(`recharge-score-screen.recharge-drivers.drivers.${descriptions[driver.type].label}`)}
                </DSText>
                <DSText typography="p3Light" color="textSecondary">
                  {getFormattedValue(driver.type, driver.value)}
                </DSText>
              </View>
            }
            onAccordionChangeCallback={(isOpen) => track(isOpen ? 'Open' : 'Close', driver)}
          >
            <DriverBreakdown driver={driver} />
          </FreemiumListItem>
        ))}
      </View>
    </View>
  );
}

const track = (...event: Parameters<typeof createReadinessScoreDriversItemTappedEvent>) =>
  freemiumAnalyticsService.track(createReadinessScoreDriversItemTappedEvent(...event));

function DriverBreakdown({ driver }: { driver: ReadinessDriver }) {
  const navigation = useAppNavigation();
  const { texts } = descriptions[driver.type];
  const text = <Name extends string>(name: Name) =>
    `recharge-score-screen.recharge-drivers.breakdown.${name}` as const;

  return (
    <View style={styles.breakdown}>
      {driver.foods.length > 1 ? (
        <View style={styles.foods}>
          <DSText typography="p3Regular">{t(text(`${texts}-title`))}</DSText>
          {driver.foods.map(({ food_info: { food, score }, value }) => (
            <DSPressableScale
              key={food.id}
              accessibilityRole="button"
              accessibilityLabel={food.name}
              style={styles.food}
              onPress={() => {
                track('Food', driver);
                navigation.navigate('FreemiumFoodDetails', { foodId: food.id });
              }}
            >
              {photoUrls(food) ? (
                <DSImage source={{ uri: photoUrls(food) }} style={styles.photo} />
              ) : (
                <IngredientListItemImagePlaceholder />
              )}
              <View style={styles.texts}>
                <DSText typography="p3Regular">{food.name}</DSText>
                {driver.type === 'PLANT_DIVERSITY' ? null : (
                  <DSText typography="p4Light" color="textSecondary">
                    {getFormattedValue(driver.type, value)}
                  </DSText>
                )}
              </View>
              <ScoreBadge score={score.score} />
            </DSPressableScale>
          ))}
        </View>
      ) : null}
      <View>
        <DSText typography="p3Regular">{t(text('target-title'))}</DSText>
        <DSText typography="p3Light">{t(text(`${texts}-target`))}</DSText>
      </View>
      <View>
        <DSText typography="p3Regular">{t(text('target-description-title'))}</DSText>
        <DSText typography="p3Light">{t(text(`${texts}-target-description`))}</DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  breakdown: { gap: DSGrid[16], paddingBottom: DSGrid[8] },
  food: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[12] },
  foods: { gap: DSGrid[12] },
  icon: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    height: DSGrid[64],
    justifyContent: 'center',
    width: DSGrid[64],
  },
  list: { gap: DSGrid[12] },
  photo: { borderRadius: DSBorderRadius[8], height: DSGrid[32], width: DSGrid[32] },
  rows: { gap: DSGrid[2] },
  texts: { flex: 1 },
});
