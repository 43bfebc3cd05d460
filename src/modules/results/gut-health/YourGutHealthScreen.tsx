import { DSScreen, DSText } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Loaded } from '~/shared/lists/Loaded';
import { useGutTests, useTestingHistory } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

import { GutHealthHeader } from '../shared/GutHealthHeader';
import { ResultsTabs } from '../shared/ResultsTabs';
import { YourGutHealthTab } from './YourGutHealthTab';

/** Shows the member's gut results. If there are several tests, each has a tab. */
export function YourGutHealthScreen() {
  const navigation = useAppNavigation();
  const history = useTestingHistory();
  const tests = useGutTests();
  const [first] = tests;
  // Index of the latest test when the results first loaded. Results that arrive later don't switch the tab.
  const [openedTest, setOpenedTest] = useState<number>();
  if (first && openedTest === undefined) setOpenedTest(tests.length - 1);

  const trackTab = (index: number) => {
    const result = tests[index];
    if (!result) return;
    const { testing_cycle, tested_at } = result;
    analyticsService.track({
      type: 'retest_results_testing_cycle_viewed',
      testing_date: tested_at,
      testing_cycle,
    });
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
          onPressBack={() => navigation.popTo('Profile')}
        />
      }
    >
      <Loaded query={history}>
        {() =>
          tests.length > 1 ? (
            <ResultsTabs
              initialIndex={openedTest}
              onTabChange={trackTab}
              tabs={tests.map(({ testing_cycle, tested_at }) => ({
                title: formatDateLocale(newDateWithArgs(tested_at), 'MMM yyyy'),
                content: <YourGutHealthTab testingCycle={testing_cycle} />,
              }))}
            />
          ) : first ? (
            <>
              <ScrollView>
                <YourGutHealthTab testingCycle={first.testing_cycle} />
              </ScrollView>
              <MoreBelow />
            </>
          ) : (
            <View style={styles.nothing}>
              <DSText typography="p2Light" color="textSecondary">
                {t('results-playback.profile-page.coming-soon')}
              </DSText>
            </View>
          )
        }
      </Loaded>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
