import { DSColors, DSGrid, DSScreenColumn, DSText } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { IsPageInView } from 'design-system/blocks/stories/story-page-context';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { useDeferredValue, useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { usePager } from '~/shared/lists/use-pager';
import { PeriodSlider } from '~/shared/navigation/PeriodSlider';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

interface Period {
  /** For example "This week". */
  label: string;
  key: number;
}

interface Props {
  /** Changes whenever the member switches between weeks and months. The latest report opens then. */
  turn: number;
  /** The earliest first. */
  periods: readonly Period[];
  firstPage: number;
  unit: 'week' | 'month';
  renderReport: (page: number) => ReactNode;
  /** Shown if there are no periods yet. */
  placeholder?: ReactNode;
}

const viewEvents = { week: 'improve-weekly-report-viewed', month: 'improve-monthly-report-viewed' };

/** Shows one report per period. The member can page through them, and the latest one is on the right. */
export function ReportPages({ turn, periods, firstPage, unit, renderReport, placeholder }: Props) {
  const pager = usePager(firstPage);
  const lastPage = periods.length - 1;
  // The pages next to the current one are rendered in advance. This value is deferred, so that they don't
  // delay a press or a swipe.
  const settledPage = useDeferredValue<number | null>(pager.index, null);
  const isNear = (page: number) => settledPage !== null && Math.abs(page - settledPage) <= 1;
  const periodsAgo = Math.max(0, lastPage - pager.index);

  // Goes back to the latest report when the member has switched between weeks and months.
  const [lastTurn, setLastTurn] = useState(turn);
  if (lastTurn !== turn) {
    setLastTurn(turn);
    pager.setIndex(Math.max(0, lastPage));
  }

  useEffect(() => {
    analyticsService.track({ type: viewEvents[unit], index: periodsAgo });
  }, [unit, periodsAgo]);

  return (
    <>
      <View style={styles.slider}>
        <View style={DSScreenColumn}>
          <PeriodSlider
            buttonVariant="quaternary"
            earlier={{
              label: t(`improve.report-date.earlier-${unit}`),
              onPress: pager.index > 0 ? () => pager.turnTo(pager.index - 1) : undefined,
            }}
            later={{
              label: t(`improve.report-date.later-${unit}`),
              onPress: periodsAgo > 0 ? () => pager.turnTo(pager.index + 1) : undefined,
            }}
          >
            <DSText typography="p2Regular" textAlign="center">
              {periods[pager.index]?.label}
            </DSText>
          </PeriodSlider>
        </View>
      </View>
      {periods.length === 0 ? (
        <View style={[DSScreenColumn, styles.page]}>{placeholder}</View>
      ) : (
        <ScrollView
          {...pager.props}
          ref={pager.scroller}
          style={styles.fill}
          contentContainerStyle={styles.fullHeight}
          testID={`improve-${unit}s`}
        >
          {periods.map(({ key }, page) => (
            <StoryPageFrame
              key={key}
              isCurrent={page === pager.index}
              style={[styles.fullHeight, { width: pager.width }]}
            >
              {page === pager.index || isNear(page) ? (
                <>
                  <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
                    <IsPageInView value={page === pager.index}>
                      <View style={DSScreenColumn}>{renderReport(page)}</View>
                    </IsPageInView>
                  </ScrollView>
                  <MoreBelow ground={DSColors.surfaceSecondary} />
                </>
              ) : null}
            </StoryPageFrame>
          ))}
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  slider: { backgroundColor: DSColors.surfacePrimary, paddingBottom: DSGrid[8] },
  fill: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
  // Limits each page to the available height, so that it scrolls by itself.
  fullHeight: { height: '100%' },
  page: { padding: DSGrid[16] },
});
