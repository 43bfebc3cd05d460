import avocados from 'assets/images/core-loop/avocados.svg';
import beans from 'assets/images/core-loop/beans.svg';
import flash from 'assets/images/core-loop/flash.svg';
import { DSGrid, DSImage, DSScreenColumn } from 'design-system';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { RewardsSummary } from '~/services/rewards/types';
import { selectMindfulEatingStreak } from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';
import '~/translations/en/freemium-home';
import { t } from '~/translations/i18n';
import { FreemiumLevelProgressScreens, StreakHistoryScreens, useAppNavigation } from '~/utils/navigation';

import {
  homePageAvocadosTappedEvent,
  homePageBeansTappedEvent,
  homePageLevelsTappedEvent,
  homePageStreakTappedEvent,
} from '../analytics/home-events';
import { ChipText, HomeScreenChip } from './HomeScreenChip';

const Drawing = ({ source }: { source: ImageSourcePropType }) => (
  <DSImage source={source} resizeMode="contain" style={styles.drawing} />
);

/** Shows the member's streak, level and balances. */
export function HomeScreenHeader({ summary }: { summary?: RewardsSummary }) {
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const lastRewardedStreak = useAppSelector(selectMindfulEatingStreak);
  const streak = summary?.streak.totalLength ?? lastRewardedStreak;
  const wallet = summary?.wallet;

  const openLevelProgress = (event: FreemiumEvent) => () => {
    freemiumAnalyticsService.track(event);
    navigation.navigate(FreemiumLevelProgressScreens.LevelProgressSummary);
  };

  return (
    <View style={[styles.row, { paddingTop: top + DSGrid[4] }]}>
      <HomeScreenChip
        leading={<Drawing source={flash} />}
        value={streak}
        accessibilityLabel={t('freemium-home-screen.header.mindful-eating.accessibility-label', {
          streak: streak ?? '–',
        })}
        accessibilityHint={t('freemium-home-screen.header.mindful-eating.accessibility-hint')}
        onPress={() => {
          freemiumAnalyticsService.track(homePageStreakTappedEvent);
          navigation.navigate(StreakHistoryScreens.StreakHistory);
        }}
      />
      <View style={styles.progress}>
        <HomeScreenChip
          leading={<ChipText>{t('freemium-home-screen.header.level.label')}</ChipText>}
          value={summary?.levelDetails.currentLevel}
          accessibilityHint={t('freemium-home-screen.header.level.accessibility-hint')}
          onPress={openLevelProgress(homePageLevelsTappedEvent)}
        />
        <HomeScreenChip
          leading={<Drawing source={beans} />}
          value={wallet?.BEAN}
          accessibilityLabel={t('freemium-home-screen.header.beans.accessibility-label', {
            count: wallet?.BEAN,
          })}
          accessibilityHint={t('freemium-home-screen.header.beans.accessibility-hint')}
          onPress={openLevelProgress(homePageBeansTappedEvent)}
        />
        <HomeScreenChip
          leading={<Drawing source={avocados} />}
          value={wallet?.AVOCADO}
          accessibilityLabel={t('freemium-home-screen.header.avocados.accessibility-label', {
            count: wallet?.AVOCADO,
          })}
          accessibilityHint={t('freemium-home-screen.header.avocados.accessibility-hint')}
          onPress={openLevelProgress(homePageAvocadosTappedEvent)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { height: 20, width: 20 },
  // Wraps onto a second line if the numbers are long.
  progress: {
    columnGap: DSGrid[12],
    flexDirection: 'row',
    flexShrink: 1,
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
  },
  row: {
    ...DSScreenColumn,
    alignItems: 'flex-start',
    flexDirection: 'row',
    gap: DSGrid[12],
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[16],
    zIndex: 1,
  },
});
