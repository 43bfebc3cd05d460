import { DSColors, DSGrid, DSScreenColumn, DSText, Moving } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import type { Motion } from 'design-system/motion/motion';
import { StyleSheet, View } from 'react-native';

import type { StreakDay } from '~/domain/meal/meal-reward';
import { StreakCalendar } from '~/shared/rewards/streak-calendar/StreakCalendar';
import '~/translations/en/streak-history';
import { t } from '~/translations/i18n';
import { getTimeRemainingUntilMidnight } from '~/utils/dates';

interface Props {
  /** Absent until it is known. */
  streakDayCount?: number;
  calendarDays: readonly StreakDay[];
  isStreakRepairable: boolean;
}

/**
 * Shows the streak on a yellow background. If the streak can be repaired, the background gets paler during
 * the day.
 */
export function StreakHistoryHero({ streakDayCount, calendarDays, isStreakRepairable }: Props) {
  const streak = streakDayCount?.toString() ?? '--';
  const paleness = isStreakRepairable ? 1 - getTimeRemainingUntilMidnight().hours / 24 : 0;
  return (
    <View>
      <LinearGradient colors={[DSColors.primaryBrandDefault, '#FFAB01']} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.pale, { opacity: paleness }]} />
      <View style={[DSScreenColumn, styles.content]}>
        <DSText typography="lotaH3Regular" textAlign="center" accessibilityRole="header">
          {t('streak-history.hero.title')}
        </DSText>
        <Moving key={streak} motion={fadeIn} delay={100}>
          <DSText
            typography="lotaD1Regular"
            color="textInverse"
            textAlign="center"
            maxFontSizeMultiplier={1}
            style={[styles.streak, paleness > 0.5 && styles.dark]}
          >
            {streak}
          </DSText>
        </Moving>
        <DSText typography="lotaH5Regular" textAlign="center">
          {t('streak-history.hero.day-streak')}
        </DSText>
        <StreakCalendar days={calendarDays} colour="blue" />
      </View>
    </View>
  );
}

const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 300 }] };

const styles = StyleSheet.create({
  content: { paddingBottom: DSGrid[12], paddingHorizontal: DSGrid[16], paddingTop: 132 },
  // White text would be hard to read on the paler background.
  dark: { color: DSColors.textPrimary },
  pale: { backgroundColor: DSColors.surfacePrimary },
  streak: { fontSize: 100, lineHeight: 110, marginTop: DSGrid[24] },
});
