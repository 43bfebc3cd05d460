import { addDays, isValid } from 'date-fns';
import { DSBorderRadius, DSColorPalette, DSColors, DSGrid, DSText, DSTickBox } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { BLOOD_RESULTS_ON_DAY, Cohort, GUT_RESULTS_MARGIN_DAYS } from '~/domain/test-programme/study';
import type { ResultsTimelineRecord } from '~/services/monolith/results-timeline';
import {
  selectMetabolicResultsShippedAt,
  selectMicrobiomeResultsShippedAt,
  selectPrimaryStudy,
  selectStudyStartDate,
} from '~/store/slices/auth-selectors';
import { isBloodMissing, useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import { useAppSelector } from '~/store/store';
import '~/translations/en/results-timeline';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

import { MissingSpecimens } from './MissingSpecimens';
import { TimelineNode } from './TimelineNode';

export function ResultsTimeline({ timeline }: { timeline: ResultsTimelineRecord }) {
  const start = useAppSelector(selectStudyStartDate);
  const cohort = useAppSelector(selectPrimaryStudy)?.cohort;
  const metabolicShippedAt = useAppSelector(selectMetabolicResultsShippedAt);
  const gutShippedAt = useAppSelector(selectMicrobiomeResultsShippedAt);
  const missing = useMissingSpecimens();
  if (!start) return null;

  const { dbs_test_status, cgm_test_status, microbiome_test_status } = timeline.sample_analysis ?? {};
  const { expected, metabolic_expected } = timeline.results_ready_to_view ?? {};
  const samples: Item[] = [
    { label: t('results-timeline.analysis.received-blood-sample'), isDone: dbs_test_status === DONE },
    // Members in this cohort don't send blood sugar data.
    ...(cohort === Cohort.NS
      ? []
      : [
          {
            label: t('results-timeline.analysis.received-blood-sugar-data'),
            isDone: cgm_test_status === DONE,
          },
        ]),
    { label: t('results-timeline.analysis.received-gut-sample'), isDone: microbiome_test_status === DONE },
  ];
  const current = getSelectedTimelineNode(Boolean(metabolicShippedAt), samples);

  return (
    <View style={styles.timeline}>
      <DSText typography="nantesH4Light" accessibilityRole="header" style={styles.title}>
        {t('results-timeline.title')}
      </DSText>
      <View style={styles.panel}>
        <TimelineNode
          type="top"
          title={t('results-timeline.analysis.samples-received')}
          isSelected={current === 'samples'}
        >
          <Checklist items={samples} />
          <MissingSpecimens />
        </TimelineNode>
        <TimelineNode
          type="middle"
          title={t('results-timeline.analysis.metabolic-results')}
          isSelected={current === 'metabolic-results'}
        >
          <ResultsDate
            received={metabolicShippedAt}
            expected={
              isBloodMissing(missing)
                ? undefined
                : newDateWithArgs(metabolic_expected ?? addDays(start, BLOOD_RESULTS_ON_DAY - 1))
            }
          />
          <Checklist
            items={[
              {
                label: t('results-timeline.analysis.blood-sugar-results'),
                isDone: Boolean(metabolicShippedAt),
              },
              {
                label: t('results-timeline.analysis.blood-fat-results'),
                isDone: Boolean(metabolicShippedAt),
              },
            ]}
          />
        </TimelineNode>
        <TimelineNode
          type="bottom"
          title={t('results-timeline.analysis.gut-microbiome-results')}
          isSelected={current === 'gut-results'}
        >
          <ResultsDate
            received={gutShippedAt}
            expected={
              expected && !missing.includes('gut')
                ? addDays(newDateWithArgs(expected), GUT_RESULTS_MARGIN_DAYS)
                : undefined
            }
          />
          <Checklist
            items={[
              { label: t('results-timeline.analysis.microbiome-results'), isDone: Boolean(gutShippedAt) },
            ]}
          />
        </TimelineNode>
        <View style={styles.note}>
          <DSText typography="p3Light" color="textSecondary">
            {t('results-timeline.results-ready.microbiome')}
          </DSText>
        </View>
      </View>
    </View>
  );
}

const DONE = 'DONE';

/** Returns the current stage. If the blood results have arrived, the state of the samples doesn't matter. */
function getSelectedTimelineNode(hasMetabolicResults: boolean, samples: readonly Item[]) {
  if (hasMetabolicResults) return 'gut-results';
  return samples.every(({ isDone }) => isDone) ? 'metabolic-results' : 'samples';
}

/**
 * Shows when results arrived or are expected. Empty if there is no date, for example because a sample is
 * missing.
 */
function ResultsDate({ received, expected }: { received?: string; expected?: Date }) {
  const date = received ? newDateWithArgs(received) : expected;
  if (!date || !isValid(date)) return null;
  return (
    <DSText typography="p3Light" color="textSecondary" style={styles.date}>
      {t(`results-timeline.results-ready.${received ? 'received' : 'expected'}`, {
        date: formatDateLocale(date, 'd LLL y'),
      })}
    </DSText>
  );
}

interface Item {
  label: string;
  isDone: boolean;
}

const Checklist = ({ items }: { items: readonly Item[] }) => (
  <View style={styles.checklist}>
    {items.map(({ label, isDone }) => (
      <View key={label} style={styles.item}>
        <DSTickBox isTicked={isDone} hasOutline accessibilityLabel={label} />
        <DSText typography="p3Light" style={styles.label}>
          {label}
        </DSText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  timeline: { gap: DSGrid[24] },
  title: { paddingLeft: DSGrid[8] },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    overflow: 'hidden',
    padding: DSGrid[16],
  },
  date: { marginBottom: DSGrid[12] },
  checklist: { gap: DSGrid[12] },
  item: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  label: { flexShrink: 1 },
  note: {
    backgroundColor: DSColorPalette.decorative.purple[200],
    borderRadius: DSBorderRadius[8],
    marginTop: DSGrid[16],
    padding: DSGrid[12],
  },
});
