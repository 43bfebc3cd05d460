import {
  DSButton,
  DSGrid,
  DSScreen,
  DSText,
  DSTopNavigation,
  FadeIn,
  KivActivityIndicator,
} from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGetResultsTimelineQuery } from '~/services/monolith/results-timeline';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import '~/translations/en/results-timeline';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ResultsTimeline } from './ResultsTimeline';

/** Shows a member who waits for their results how far they are. */
export function ResultsTimelineScreen() {
  const navigation = useAppNavigation();
  const { data, error, isFetching } = useGetResultsTimelineQuery();
  const { showToast } = useMessage();
  const tellFailure = useEffectEvent(() =>
    showToast('Unable to get timeline', { dismissAfter: DefaultUIMessageDismissTime }),
  );
  useEffect(() => {
    if (error) tellFailure();
  }, [error]);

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
      {data ? (
        <ResultsTimeline timeline={data} />
      ) : (
        <View style={styles.waiting}>
          <FadeIn>
            {isFetching ? (
              <KivActivityIndicator />
            ) : (
              <DSText typography="p1Light" textAlign="center">
                {t('results-timeline.error')}
              </DSText>
            )}
          </FadeIn>
        </View>
      )}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingHorizontal: DSGrid[40] },
});
