import { DSButton, DSScreen, DSTopNavigation } from 'design-system';

import { useGetResultsTimelineQuery } from '~/services/monolith/results-timeline';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/results-timeline';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ResultsTimeline } from './ResultsTimeline';

/** Shows which samples and results have arrived, and when the other results are expected. */
export function ResultsTimelineScreen() {
  const navigation = useAppNavigation();
  const timeline = useGetResultsTimelineQuery();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" close={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('results-timeline.cta')}
          onPress={() => navigation.goBack()}
        />
      }
    >
      <Loaded query={timeline} failure={{ title: t('results-timeline.error') }}>
        {(data) => <ResultsTimeline timeline={data} />}
      </Loaded>
    </DSScreen>
  );
}
