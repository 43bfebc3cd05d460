import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/onboarding-quiz';
import { t } from '~/translations/i18n';
import { getTimeRemainingUntilMidnight } from '~/utils/dates';

/** Shows the time until midnight, when the score unlocks. The time isn't updated while the page is open. */
export function RechargeCountdown() {
  const { hours, minutes } = getTimeRemainingUntilMidnight();
  const time = `${hours}:${String(minutes).padStart(2, '0')}`;
  return (
    <View style={styles.countdown}>
      <DSIcon name="LockSquare" size="s" />
      <DSText isMarkdownEnabled typography="p2Light">
        {t('freemium-post-core-loop-onboarding.recharge-countdown.text', { time })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  countdown: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    flexDirection: 'row',
    flexShrink: 1,
    gap: DSGrid[4],
    padding: DSGrid[12],
  },
});
