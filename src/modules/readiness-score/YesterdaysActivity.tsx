import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { subDays } from 'date-fns';
import { DSBorderRadius, DSChip, DSColors, DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useGetWearableDataQuery } from '~/services/wearables/endpoints';
import type { WearableItem } from '~/services/wearables/transforms';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { syncWearables } from '~/shared/health/sync-wearables';
import { useHealthPermissions } from '~/shared/health/use-health-permissions';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { createReadinessScoreActivityItemTappedEvent } from '~/shared/readiness/readiness-events';
import { selectLastSeenHealthPermissionsModalDate } from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { getLocalDateFromDate } from '~/utils/dates';
import { useToday } from '~/utils/use-today';

/**
 * Loads yesterday's steps and sleep, but only if there is a score. Also offers to connect the health store.
 */
export function useYesterdaysActivity(hasScore: boolean) {
  const dispatch = useAppDispatch();
  const calendarDate = getLocalDateFromDate(subDays(useToday(), 1));
  const query = useGetWearableDataQuery(hasScore ? { calendarDate } : skipToken);
  useHealthPrompt();

  return {
    query,
    /** Syncs the health data again. If that fails, the old data stays on the screen. */
    reSync: () => void dispatch(syncWearables({ forceRefresh: true })).catch(() => undefined),
  };
}

/** Asks the member once to connect the health store, while this screen is open. */
function useHealthPrompt() {
  const isFocused = useIsFocused();
  const { isFreemiumAnonymous } = useFirebaseAuthContext();
  const lastSeen = useAppSelector(selectLastSeenHealthPermissionsModalDate);
  const { isLoading, status } = useHealthPermissions();
  const shouldAsk = !isFreemiumAnonymous && !lastSeen && !isLoading && !status;
  useEffect(() => {
    if (isFocused && shouldAsk) openAppModal({ type: 'HEALTH_INTEGRATION' });
  }, [isFocused, shouldAsk]);
}

const track = (location: Parameters<typeof createReadinessScoreActivityItemTappedEvent>[0]) =>
  freemiumAnalyticsService.track(createReadinessScoreActivityItemTappedEvent(location));

interface Props {
  query: Query<readonly WearableItem[]>;
  reSync: () => void;
}

/** Shows yesterday's steps, and the sleep of the night that followed. */
export const HealthDataList = ({ query, reSync }: Props) => (
  <View style={styles.list}>
    <DSRow style={styles.header}>
      <DSText typography="p1Regular" accessibilityRole="header" style={styles.heading}>
        {t('recharge-score-screen.health-data-list.title')}
      </DSText>
      <DSChip
        size="M"
        leftIconName="Loading"
        text={t('recharge-score-screen.health-data-list.re-sync')}
        onPress={() => {
          track('Refresh');
          reSync();
        }}
      />
    </DSRow>
    <Loaded query={query} isPart>
      {(data) =>
        data.length === 0 ? (
          <NoHealthData />
        ) : (
          <View style={styles.rows}>
            {data.map(({ type, title, iconName, converter, value, sync_source }, index) => (
              <FreemiumListItem
                key={type}
                isFirst={index === 0}
                isLast={index === data.length - 1}
                left={
                  <View style={styles.icon}>
                    <DSIcon name={iconName} size="l" />
                  </View>
                }
                middle={
                  <View style={styles.title}>
                    <DSText typography="p2Regular">{title}</DSText>
                    <DSText typography="p3Light" color="textSecondary">
                      {converter(value)}
                    </DSText>
                  </View>
                }
                right={
                  <DSText typography="p3Light" color="textSecondary">
                    {sync_source}
                  </DSText>
                }
                onPress={() => track(type === 'SLEEP' ? 'Sleep' : 'Steps')}
              />
            ))}
          </View>
        )
      }
    </Loaded>
  </View>
);

function NoHealthData() {
  const { isLoading, status: isConnected } = useHealthPermissions();
  return (
    <>
      <DSText typography="p2Light" color="textSecondary">
        {t('recharge-score-screen.health-data-list.no-data')}
      </DSText>
      {isLoading || isConnected ? null : (
        <DSText typography="p2Light" color="textSecondary">
          {t('recharge-score-screen.health-data-list.no-permission')}
        </DSText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexWrap: 'wrap', gap: DSGrid[12] },
  heading: { flexGrow: 1, flexShrink: 1 },
  icon: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    height: DSGrid[64],
    justifyContent: 'center',
    width: DSGrid[64],
  },
  list: { gap: DSGrid[12] },
  rows: { gap: DSGrid[2] },
  title: { flex: 1 },
});
