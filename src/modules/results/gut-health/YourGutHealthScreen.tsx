import { DSScreen, DSTabs, KivActivityIndicator } from 'design-system';
import { useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useTestingHistory } from '~/shared/results/use-testing-history';
import { setSelectedTestingCycle } from '~/store/slices/results-playback';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

import { GutHealthHeader } from '../shared/GutHealthHeader';
import { YourGutHealthTab } from './YourGutHealthTab';

/** A member's gut results, with a tab for each test once there are several. */
export function YourGutHealthScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { test_results } = useTestingHistory().data;
  const numberOfCycles = test_results.length;
  const hasResults = numberOfCycles > 0;

  // The latest one is open at first; another that arrives meanwhile leaves the member where they are.
  const selectLatest = useEffectEvent(() => dispatch(setSelectedTestingCycle(numberOfCycles)));
  useLayoutEffect(() => {
    if (hasResults) selectLatest();
  }, [hasResults]);

  const openTab = (index: number) => {
    const result = test_results[index];
    if (!result) return;
    const { testing_cycle, tested_at } = result;
    analyticsService.track({
      type: 'retest_results_testing_cycle_viewed',
      testing_date: tested_at,
      testing_cycle,
    });
    dispatch(setSelectedTestingCycle(testing_cycle));
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      disableInsets
      horizontalPadding={false}
      scrollDisabled
      stickyHeader={
        <GutHealthHeader
          title={t('results-playback.microbiome-report.title')}
          onPressBack={() => navigation.navigate('Profile')}
        />
      }
    >
      {numberOfCycles > 1 ? (
        <DSTabs
          keepsContent
          initialIndex={numberOfCycles - 1}
          onTabChange={openTab}
          tabs={test_results.map(({ testing_cycle, tested_at }) => ({
            title: formatDateLocale(newDateWithArgs(tested_at), 'MMM yyyy'),
            content: <YourGutHealthTab testingCycle={testing_cycle} />,
          }))}
        />
      ) : hasResults ? (
        <ScrollView>
          <YourGutHealthTab testingCycle={1} />
        </ScrollView>
      ) : (
        <View style={styles.loader}>
          <KivActivityIndicator />
        </View>
      )}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
