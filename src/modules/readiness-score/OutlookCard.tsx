import character from 'assets/images/core-loop/readiness-outlook-card-character.png';
import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useImproveMyDayQuery } from '~/services/explanation/endpoints';
import {
  createReadinessScoreExplainerTappedEvent,
  createReadinessScoreExplainerViewedEvent,
} from '~/shared/readiness/readiness-events';
import { formatTakeawayCardText } from '~/shared/takeaway/format-takeaway-card-text';
import { TakeawayCard } from '~/shared/takeaway/TakeawayCard';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';

function bandOf(score: number) {
  if (score < 25) return '0-24';
  if (score < 50) return '25-49';
  return score < 75 ? '50-74' : '75-100';
}

/**
 * Tells the member what to expect of the day. The text comes from the explanation service, or from the app if
 * the service has none. Change the `key` each day, and whenever yesterday's meals change: the card then loads
 * a new text.
 */
export function OutlookCard({ score }: { score: number }) {
  const { data, isFetching, isError } = useImproveMyDayQuery(
    { for_username: useAppSelector(selectUsername) },
    { refetchOnMountOrArgChange: true },
  );
  const content = isError ? undefined : data?.content;
  useEffect(() => {
    if (content && !isFetching)
      freemiumAnalyticsService.track(createReadinessScoreExplainerViewedEvent(content));
  }, [content, isFetching]);

  if (content) {
    return (
      <TakeawayCard
        text={formatTakeawayCardText(content)}
        isLoading={isFetching}
        onExpand={() => freemiumAnalyticsService.track(createReadinessScoreExplainerTappedEvent(content))}
      />
    );
  }
  const band = bandOf(score);
  return (
    <LinearGradient colors={['#F3E4A0', '#F8BD3B']} style={styles.border}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <DSText typography="p3Regular" color="textSecondary">
            {t('recharge-score-screen.outlook-card.eyebrow-text')}
          </DSText>
          <DSText typography="nantesH5Light" isMarkdownEnabled accessibilityRole="header">
            {t(`recharge-score-screen.outlook-card.title-${band}`)}
          </DSText>
          <DSText typography="p3Light" isMarkdownEnabled>
            {t(`recharge-score-screen.outlook-card.description-${band}`)}
          </DSText>
        </View>
        <DSImage source={character} resizeMode="contain" style={styles.character} />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  border: { borderRadius: DSBorderRadius[16], padding: DSGrid[2] },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16] - DSGrid[2],
    flexDirection: 'row',
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  character: { height: 156, width: 82 },
  texts: { flex: 1, gap: DSGrid[8] },
});
