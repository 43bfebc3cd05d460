import adviceTips from 'assets/images/improve/advice-tips.png';
import {
  DSBorderRadius,
  DSCard,
  DSColors,
  DSDivider,
  DSGrid,
  DSHorizontalScaleChart,
  DSIcon,
  DSImage,
  DSLinkButton,
  DSRow,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetActionPointsQuery } from '~/services/cms-content/endpoints';
import type { AdviceArticle, AdviceBand, AdviceFoodSource } from '~/services/insights/types';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { getImproveDateLabel, useIsLastWeek } from '../weekly/report-weeks';
import {
  getAdviceCategory,
  getAdviceDurationDisplay,
  getBandColorForType,
  getDisplayValue,
  getExcellentBand,
  type ShownAdvice,
} from './advice-rules';
import { AdviceEatingWindowBreakdown } from './AdviceEatingWindowBreakdown';
import { FoodSources, hasFoodSources, type SourcedAdviceType } from './FoodSources';
import { useHomeWithout } from './use-home-without';

export interface AdviceDetailParams {
  advice: ShownAdvice;
  /** Local dates. */
  reportDate: { from: string; to: string };
}

/** Shows one measure of a week: its value, the foods behind it, and what to do about it. */
export function AdviceDetailScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'AdviceDetail'>();
  useHomeWithout(params?.advice);
  if (typeof params?.advice !== 'object') return null;

  const { advice, reportDate } = params;
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t(`improve.advice.${advice.type}.title`)}
          back={navigation.goBack}
          testID="advice-detail-screen-header"
        />
      }
    >
      <View style={styles.cards}>
        <View style={styles.card}>
          <AdviceDetailLastWeekInsight advice={advice} reportDate={reportDate} />
          {hasFoodSources(advice.type) ? (
            <TopFoodSources type={advice.type} sources={advice.sources} />
          ) : null}
        </View>
        {advice.type === 'EATING_WINDOW' ? (
          <View style={styles.card}>
            <AdviceEatingWindowBreakdown days={advice.daily_breakdown} />
          </View>
        ) : null}
        <AdviceActionPointsCard id={advice.advice_recommendations_id} />
        {advice.articles.map((article) => (
          <ImproveIntercomArticleCard key={article.intercom_id} article={article} />
        ))}
      </View>
    </DSScreen>
  );
}

function AdviceDetailLastWeekInsight({ advice, reportDate }: AdviceDetailParams) {
  const { type, insight_breakdown: insight } = advice;
  const week = { from: newDateWithArgs(reportDate.from), to: newDateWithArgs(reportDate.to) };
  const isLastWeek = useIsLastWeek(week.from);
  const count = getDisplayValue(insight);
  const unit = t(`improve.advice.${type}.unit`, { count });
  const duration = getAdviceDurationDisplay(insight.actual_value);
  const best = getExcellentBand(insight);
  const isDoingWell = getAdviceCategory(insight) === 'EXCELLENT';
  const recommendation = isDoingWell ? 'keep_doing_text' : 'recommendation_text';

  return (
    <>
      <DSText typography="p2Light" color="textSecondary">
        {isLastWeek ? t('improve.advice-detail.last-week') : getImproveDateLabel(week)}
      </DSText>
      <DSText typography="p1Regular">{t(`improve.advice.${type}.insight`, { count, unit, duration })}</DSText>
      <DSHorizontalScaleChart
        bands={insight.bands.map((band) => ({
          ...band,
          end: getDrawnEnd(band, count),
          color: getBandColorForType(band.type),
          label: insight.unit === 'PERCENTAGE' ? `${band.start}%` : undefined,
        }))}
        value={count}
        label={type === 'EATING_WINDOW' ? duration : `${count}${unit}`}
      />
      {best ? (
        <>
          <DSDivider />
          <DSText typography="p2Light" color="textSecondary">
            {t('improve.advice-detail.recommendation')}
          </DSText>
          <DSText typography="p2Regular">
            {t(`improve.advice.${type}.${recommendation}`, {
              excellentStart: best.start,
              excellentEnd: best.end,
            })}
          </DSText>
        </>
      ) : null}
    </>
  );
}

/**
 * Returns where the chart ends a band. A very long last band would leave no room for the labels of the
 * others.
 */
const getDrawnEnd = ({ start, end }: AdviceBand, value: number) =>
  start > 0 ? Math.min(end, Math.max(2 * start, value)) : end;

const MOST_TOP_SOURCES = 5;

interface SourcesProps {
  type: SourcedAdviceType;
  sources: AdviceFoodSource[];
}

function TopFoodSources({ type, sources }: SourcesProps) {
  const navigation = useAppNavigation();
  if (sources.length === 0) return null;
  return (
    <>
      <DSDivider />
      <DSText typography="p2Light" color="textSecondary">
        {t('improve.advice-detail.food-sources.your-top')}
      </DSText>
      <View style={styles.sources}>
        <FoodSources sources={sources.slice(0, MOST_TOP_SOURCES)} />
      </View>
      {sources.length > MOST_TOP_SOURCES ? (
        <DSLinkButton
          size="s"
          text={t('improve.advice-detail.food-sources.see-all')}
          onPress={() => navigation.navigate('ImproveFoodSourcesDetail', { adviceType: type, sources })}
        />
      ) : null}
    </>
  );
}

function AdviceActionPointsCard({ id }: { id: string }) {
  const target = useAppSelector((state) => state.content.targetCMS);
  const { data } = useGetActionPointsQuery({ target, id });
  if (!data?.title || data.actions.length === 0) return null;
  return (
    <View style={styles.card}>
      <DSImage source={adviceTips} resizeMode="contain" style={styles.tips} />
      <DSText typography="p1Regular" accessibilityRole="header">
        {data.title}
      </DSText>
      {data.actions.map((action) => (
        <DSRow key={action} style={styles.action}>
          <DSIcon name="Tick" size="s" />
          <View style={styles.actionText}>
            <DSText typography="p2Light">{action}</DSText>
          </View>
        </DSRow>
      ))}
    </View>
  );
}

function ImproveIntercomArticleCard({ article }: { article: AdviceArticle }) {
  const open = () => {
    void openKivArticle(article.intercom_id).catch(() => undefined);
    analyticsService.track({
      type: 'article-tapped',
      articleType: 'intercom',
      articleId: article.intercom_id,
    });
  };
  return (
    <DSCard
      imageSource={{ uri: article.image }}
      title={article.title}
      rightIcon={{ name: 'ArrowRightSmallCentreAligned', size: 'm', color: 'textSecondary' }}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: DSGrid[8], paddingBottom: DSGrid[16] },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  sources: { gap: DSGrid[8] },
  tips: { height: 42, width: 90 },
  action: { alignItems: 'flex-start', gap: DSGrid[8] },
  actionText: { flex: 1 },
});
