import tickBlue from 'assets/animations/mindfulEatingStreakConfirmBlue.json';
import tickYellow from 'assets/animations/mindfulEatingStreakConfirmYellowDark.json';
import { DSColorPalette, DSColors, DSColumn, DSGrid, DSIcon, DSText, hexToRGBA } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useWhenTrue } from 'design-system/motion/use-when-true';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import { triggerSoftHaptic } from '~/platform/haptics';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import { newDateWithArgs } from '~/utils/dates';
import { getDayAbbreviation } from '~/utils/format-dates';

import { createStreakHistoryScreenCalendarDayTappedEvent } from './streak-events';

export const StreakCalendarColour = { Blue: 'blue', Yellow: 'yellow' } as const;
export type StreakCalendarColour = (typeof StreakCalendarColour)[keyof typeof StreakCalendarColour];

const TICK_AFTER_MS = 1000;

interface Props {
  day: StreakDay;
  shouldAnimate: boolean;
  colour: StreakCalendarColour;
}

export function StreakCalendarDayElement({ day: { date, status }, shouldAnimate, colour }: Props) {
  const isBlue = colour === StreakCalendarColour.Blue;
  const isFaint = status === DayStatus.Missed || status === DayStatus.Empty;
  return (
    <DSColumn
      style={styles.day}
      onTouchEnd={() =>
        freemiumAnalyticsService.track(createStreakHistoryScreenCalendarDayTappedEvent(status))
      }
    >
      <DSText
        typography="p2Regular"
        color="secondaryBrandDefault"
        textAlign="center"
        maxFontSizeMultiplier={1.3}
        style={isFaint && styles.faint}
      >
        {getDayAbbreviation(newDateWithArgs(date))}
      </DSText>
      {shouldAnimate && status === DayStatus.TodayLogged && !prefersReducedMotion() ? (
        <TickedCircle isBlue={isBlue} />
      ) : (
        <DayCircle status={status} isBlue={isBlue} />
      )}
    </DSColumn>
  );
}

function DayCircle({ status, isBlue }: { status: DayStatus; isBlue: boolean }) {
  switch (status) {
    case DayStatus.TodayLogged:
    case DayStatus.Logged:
      return (
        <View style={[styles.circle, isBlue ? styles.blue : styles.yellow]}>
          <DSIcon name="TickThick" size="xs" color={isBlue ? 'surfacePrimary' : 'textPrimary'} />
        </View>
      );
    case DayStatus.Repairable:
      return (
        <View style={[styles.circle, styles.repairable]}>
          <DSIcon name="Ellipsis" size="s" color="textPrimary" />
        </View>
      );
    case DayStatus.Repaired:
      return (
        <View style={[styles.circle, styles.repaired]}>
          <DSIcon name="FlashFilled" size="s" color="surfaceBrandPrimary" />
        </View>
      );
    default:
      return <View style={[styles.circle, styles.empty]} />;
  }
}

/** An empty circle that gets its tick after a moment. */
function TickedCircle({ isBlue }: { isBlue: boolean }) {
  const isTicked = useMomentsPassed([TICK_AFTER_MS]) === 1;
  useWhenTrue(isTicked, triggerSoftHaptic);
  return (
    <View style={[styles.circle, styles.empty]}>
      <LottieAnimation source={isBlue ? tickBlue : tickYellow} isPlaying={isTicked} style={styles.tick} />
    </View>
  );
}

const styles = StyleSheet.create({
  blue: { backgroundColor: DSColors.secondaryBrandDefault },
  circle: {
    alignItems: 'center',
    borderRadius: DSGrid[12],
    height: DSGrid[24],
    justifyContent: 'center',
    width: DSGrid[24],
  },
  day: { alignItems: 'center', gap: DSGrid[6] },
  empty: { backgroundColor: hexToRGBA(DSColors.secondaryBrandPressed, 0.1) },
  faint: { opacity: 0.1 },
  repairable: { backgroundColor: hexToRGBA(DSColorPalette.brand.blue[300], 0.6) },
  repaired: { backgroundColor: '#FFF2B7' },
  tick: { height: 36, left: -6, position: 'absolute', top: -6, width: 36 },
  yellow: { backgroundColor: DSColors.primaryBrandDefault },
});
