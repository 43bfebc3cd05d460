import {
  DSBorderRadius,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSIcon,
  DSRectLoader,
  DSRow,
  DSText,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import {
  createStreakHistoryScreenJourneyCardTappedEvent,
  StreakHistoryScreenTappedLocation,
} from '~/shared/rewards/streak-calendar/streak-events';
import '~/translations/en/streak-history';
import { t } from '~/translations/i18n';

interface Props {
  isLoading?: boolean;
  longestStreakCount?: number;
  mindfulDaysCounts?: number;
}

const { LONGEST_STREAK, MINDFUL_EATING_DAYS } = StreakHistoryScreenTappedLocation;

/** Shows the member's longest streak and the number of mindful eating days. */
export function JourneyStats({ isLoading = false, longestStreakCount, mindfulDaysCounts }: Props) {
  const cards = [
    {
      type: LONGEST_STREAK,
      icon: 'Flash',
      color: DSColorPalette.brand.yellow[100],
      title: t('streak-history.journey.card.longest-streak-title'),
      count: longestStreakCount,
    },
    {
      type: MINDFUL_EATING_DAYS,
      icon: 'CalendarSimple',
      color: DSColorPalette.system.green[100],
      title: t('streak-history.journey.card.mindful-days-title'),
      count: mindfulDaysCounts,
    },
  ] as const;

  return (
    <DSRow style={styles.cards}>
      {cards.map(({ type, icon, color, title, count }) => {
        const days = count === undefined ? undefined : t('streak-history.journey.card.value', { count });
        return (
          <View
            key={type}
            accessible
            accessibilityLabel={`${title}: ${days ?? t('streak-history.journey.card.empty')} `}
            style={styles.card}
            onTouchEnd={() =>
              freemiumAnalyticsService.track(createStreakHistoryScreenJourneyCardTappedEvent(type))
            }
          >
            <View style={[styles.disc, { backgroundColor: color }]}>
              <DSIcon name={icon} size="s" />
            </View>
            <DSText typography="p3Light" color="textSecondary" textAlign="center">
              {title}
            </DSText>
            <View>
              <DSText typography="p1Regular" textAlign="center">
                {days ?? '--'}
              </DSText>
              {isLoading ? (
                <View style={styles.loader}>
                  <DSRectLoader />
                </View>
              ) : null}
            </View>
          </View>
        );
      })}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSGrid[24],
    flex: 1,
    gap: DSGrid[4],
    padding: DSGrid[16],
  },
  cards: { gap: DSGrid[8], paddingHorizontal: DSGrid[16] },
  disc: { borderRadius: DSBorderRadius.full, marginBottom: DSGrid[8], padding: DSGrid[8] },
  loader: { ...StyleSheet.absoluteFill, borderRadius: DSBorderRadius[4], overflow: 'hidden' },
});
