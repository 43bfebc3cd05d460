import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSImage,
  DSPressableScale,
  DSRow,
  DSShadowStyleByElevation,
  DSText,
} from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import {
  createStreakRepairCountdownPressedEvent,
  createStreakRepairCountdownViewedEvent,
} from '~/shared/rewards/streak-calendar/streak-events';
import '~/translations/en/streak-history';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { getTimeRemainingUntilMidnight } from '~/utils/dates';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

const GLOW = '#F9990A';

/** Shows how much time is left to repair the streak. A tap opens the camera. */
export function StreakRepairCountdown() {
  const navigation = useAppNavigation();
  const { hours, minutes } = getTimeRemainingUntilMidnight();
  useEffect(
    () => freemiumAnalyticsService.track(createStreakRepairCountdownViewedEvent(hours, minutes)),
    [hours, minutes],
  );
  const openCamera = () => {
    freemiumAnalyticsService.track(createStreakRepairCountdownPressedEvent(hours, minutes));
    navigation.navigate(CoreLoopScreens.Capture);
  };

  return (
    <DSPressableScale
      accessibilityRole="button"
      accessibilityLabel={t('streak-repair-countdown.accessibility-label')}
      accessibilityHint={t('streak-repair-countdown.accessibility-hint')}
      style={styles.card}
      onPress={openCamera}
    >
      <DSImage source={onboardingImages.jivUpfsAdditives} resizeMode="contain" style={styles.character} />
      <View style={styles.column}>
        <DSRow style={styles.badge}>
          <DSIcon name="FlashFilled" size="xs" color="surfaceBrandPrimary" />
          <DSText typography="p4Regular" maxFontSizeMultiplier={1.4}>
            {t('streak-repair-countdown.repair-remaining', { count: 1 })}
          </DSText>
        </DSRow>
        <DSText typography="p2Regular" maxFontSizeMultiplier={1.3}>
          <TaggedText
            text={
              hours > 0
                ? 'streak-repair-countdown.hour-remaining'
                : 'streak-repair-countdown.minute-remaining'
            }
            values={{ count: hours > 0 ? hours : minutes }}
            elements={{
              bold: <DSText typography="p1Regular" maxFontSizeMultiplier={1.3} style={styles.glowing} />,
            }}
          />
        </DSText>
        <DSRow style={styles.cta}>
          <DSText typography="p3Regular" maxFontSizeMultiplier={1.3}>
            {t('streak-repair-countdown.cta')}
          </DSText>
          <DSIcon name="BigArrowRight" size="s" />
        </DSRow>
      </View>
    </DSPressableScale>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderColor: GLOW,
    borderRadius: DSBorderRadius.full,
    borderWidth: 1,
    gap: DSGrid[4],
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[2],
  },
  card: {
    ...DSShadowStyleByElevation[5],
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSGrid[24],
    flexDirection: 'row',
    gap: DSGrid[12],
    marginHorizontal: DSGrid[16],
    marginTop: -DSGrid[16],
    paddingHorizontal: DSGrid[16],
  },
  character: { alignSelf: 'flex-end', height: 130, width: 110 },
  column: { flex: 1, gap: DSGrid[8], paddingVertical: DSGrid[16] },
  cta: { alignItems: 'center', gap: DSGrid[8] },
  glowing: { color: GLOW },
});
