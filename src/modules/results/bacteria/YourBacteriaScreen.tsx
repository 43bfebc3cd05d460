import { DSScreen, DSScreenColumn } from 'design-system';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '~/shared/lists/Loaded';
import { useTestingHistory } from '~/shared/results/use-testing-history';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { GutHealthHeader } from '../shared/GutHealthHeader';
import { ResultsTabs } from '../shared/ResultsTabs';
import { transformResultsForBacteriaDisplay } from './bacteria-history';
import { BacteriaAbundanceList } from './BacteriaAbundanceList';

const texts = 'results-playback.microbiome-report.bacteria-insights.your-bacteria';

/** Lists the bacteria that the member's tests have looked for, with the amounts from each test. */
export function YourBacteriaScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'YourBacteria'>();
  const history = useTestingHistory();
  const bacteria = useMemo(() => transformResultsForBacteriaDisplay(history.data), [history.data]);
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      disableInsets
      horizontalPadding={false}
      scrollDisabled
      stickyHeader={
        <GutHealthHeader title={t(`${texts}.title`)} onPressBack={() => navigation.popTo('YourGutHealth')} />
      }
    >
      <View style={[DSScreenColumn, styles.body]}>
        <Loaded query={history}>
          {() => (
            <ResultsTabs
              isScrollable={false}
              initialIndex={params?.entryPoint === 'good' ? 0 : 1}
              tabs={(['good', 'bad'] as const).map((type) => ({
                title: t(`${texts}.${type}-bacteria`),
                content: <BacteriaAbundanceList bacteria={bacteria[type]} bacteriaType={type} />,
              }))}
            />
          )}
        </Loaded>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
