import { DSBorderRadius, DSColorPalette, DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import { selectFirstName } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

interface Props {
  hasNotLoggedMeals: boolean;
  isOnTarget: boolean;
}

/** Tells the member whether they are on track for this week's target. */
export function ScoreTargetHeader({ hasNotLoggedMeals, isOnTarget }: Props) {
  const names = {
    userFirstName: useFirstName(),
    targetName: t('improve.track-target.target-by-type.KIV_SCORE.name'),
  };
  const progress = isOnTarget ? 'on-target' : 'off-target';
  return (
    <View style={styles.header}>
      <DSText typography="p3Light" color="textTertiary">
        {t('improve.track-target.weekly-target')}
      </DSText>
      <DSText typography="p2Regular">
        {hasNotLoggedMeals
          ? t('improve.track-target.no-meals')
          : t(`improve.track-target.${progress}.current-week`, names)}
      </DSText>
    </View>
  );
}

function useFirstName(): string {
  const { data } = useGetMemberByUsernameQuery();
  // Used while the member's record is loading, or if it has no first name. Otherwise the sentence would have
  // a gap.
  const knownName = useAppSelector(selectFirstName) ?? '';
  const firstName = data?.details.name?.first_name;
  const isMissing = data !== undefined && !firstName;
  useEffect(() => {
    if (!isMissing) return;
    sentryService.captureException({
      title: 'Score Target Error, first name expected on score target header',
      message: 'No first name found in member directory',
    });
  }, [isMissing]);
  return firstName || knownName;
}

export function TargetLabeledIndicator({ positive }: { positive: boolean }) {
  const { green, red } = DSColorPalette.system;
  return (
    <DSRow style={styles.indicator}>
      <DSText typography="p3Light" testID="track-label">
        {t(positive ? 'improve.target-misc.on-target' : 'improve.target-misc.off-target')}
      </DSText>
      <View
        style={[
          styles.badge,
          {
            backgroundColor: positive ? green[100] : red[100],
            transform: [{ rotate: positive ? '-45deg' : '45deg' }],
          },
        ]}
      >
        <DSIcon name="BigArrowRight" size="xs" color={positive ? 'successUI' : 'failureUI'} />
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  header: { gap: DSGrid[4], paddingHorizontal: DSGrid[16] },
  indicator: { alignItems: 'center', gap: DSGrid[8] },
  badge: { borderRadius: DSBorderRadius.full, padding: DSGrid[4] },
});
