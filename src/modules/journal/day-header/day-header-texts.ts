import type { BlockAndDay } from '~/domain/test-programme/block-days';
import { inPlan } from '~/domain/test-programme/content-blocks';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import {
  isGutRetest,
  isRetestScanned,
  lengthOfRetest,
  type TestsOfDay,
} from '~/domain/test-programme/retests';
import { Cohort } from '~/domain/test-programme/study';
import { isTaskDone } from '~/domain/test-programme/task-completion';
import '~/translations/en/journal';
import '~/translations/en/microbiome-retest';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';
import { formatDateLocale, formatRelativeWithoutTime } from '~/utils/format-dates';

interface Retest {
  tests: TestsOfDay;
  events: readonly ParticipantEvent[];
  date: Date;
  hasUnseenResults: boolean;
}

interface Texts {
  title: string;
  status: string;
}

const { RetestDescribeCurrentDietSurvey, RetestHealthAssessmentSurvey } = ParticipantEventKey;

const surveys = [RetestDescribeCurrentDietSurvey, RetestHealthAssessmentSurvey];

function describeActiveRetest({ tests, events, date }: Retest): Texts | undefined {
  const { activeTestConfig: test, dayInTest } = tests;
  if (!test || dayInTest === null || dayInTest > lengthOfRetest.GUT_RETEST_KIT) return undefined;
  if (dayInTest < 0) {
    const day = formatDateLocale(test.startDate, 'EEE d LLLL');
    return {
      title: t('retest-journal-header.starting-soon'),
      status:
        dayInTest === -1
          ? t('journal-empty-states.retest.start-tomorrow')
          : t('journal-empty-states.retest.start-on', { date: day }),
    };
  }
  const kind = isGutRetest(test) ? 'microbiome' : 'research-blood';
  const title = t(`retest-journal-header.${kind}.day-header`, { value: dayInTest });
  if (dayInTest === lengthOfRetest.GUT_RETEST_KIT) {
    return { title, status: t('journal-empty-states.retest.test-day') };
  }
  const hasAnswered = surveys.every((key) => isTaskDone(key, events, date, test.test_config_id));
  return {
    title,
    status: t(
      hasAnswered
        ? 'journal-empty-states.retest.log-meals'
        : 'journal-empty-states.retest.log-meals-and-assessments',
    ),
  };
}

/** Returns the texts about a retest for this day, or `undefined` if there is none around that time. */
export function describeRetest(retest: Retest): Texts | undefined {
  if (retest.hasUnseenResults) {
    return {
      title: t('microbiome-retest.results.diary.day-header'),
      status: t('journal-empty-states.retest.results-ready'),
    };
  }
  const { nullStartDateConfig: testToStart } = retest.tests;
  const active = describeActiveRetest(retest);
  if (active || !testToStart) return active;
  return isRetestScanned(retest.events, testToStart)
    ? { title: t('retest-journal-header.ready-to-start'), status: t('journal-empty-states.retest.ready') }
    : {
        title: t('retest-journal-header.starting-soon'),
        status: t('journal-empty-states.retest.on-the-way'),
      };
}

/** Returns the title of a day: where it is in the programme, or its date. */
export function describeDay({ contentBlock, dayInBlock }: BlockAndDay, date: Date): string {
  if (contentBlock === 'pre_test') return t('test-journal-header.title-while-you-wait');
  if (contentBlock === 'thrive') return t('journal.empty-header-title-end-plan');
  if (dayInBlock === null) return t('journal-header-continuous-plan.title-ready-for-plan');
  if (contentBlock === 'test_day') {
    return dayInBlock < 0
      ? t('test-journal-header.title-before-study-start', { count: -dayInBlock })
      : t('journal-header-continuous-plan.title-block-test-day');
  }
  if (contentBlock === '201' && dayInBlock < 0) {
    return t('journal.empty-header-title-days-plan-start', { count: -dayInBlock });
  }
  return formatRelativeWithoutTime(date, false, 'd LLLL');
}

interface Progress {
  cohort?: Cohort;
  isSensorOn: boolean;
  /** Whether the member has sent any blood or stool. */
  hasSamples: boolean;
  hasPlan: boolean;
  hasResults: boolean;
  /** True if the test day is over, or if the member has to do the test on another day. */
  isTestOver?: boolean;
  /** Status text of a retest, if there is one. */
  retestStatus?: string;
}

/**
 * Returns a text about the member's progress in the programme. Returns `undefined` if they don't take part,
 * or if there is nothing to say.
 */
export function describeProgress(
  { contentBlock, dayInBlock }: BlockAndDay,
  progress: Progress,
): string | undefined {
  const { cohort, isSensorOn, hasSamples, hasPlan, hasResults, retestStatus } = progress;
  if (!cohort) return undefined;
  if (hasPlan) return t('journal-empty-states.simpler.plan-started');
  if (hasResults) return t('journal-empty-states.simpler.results-ready');
  const isSoonAfterTest = contentBlock === '101' || contentBlock === '102';
  if (isSoonAfterTest && isSensorOn && cohort !== Cohort.NS)
    return t('journal-empty-states.simpler.blood-sugar');
  if (isSoonAfterTest || contentBlock === '103' || inPlan(contentBlock)) {
    return t(`journal-empty-states.simpler.${hasSamples ? 'analysing-results' : 'waiting-for-samples'}`);
  }
  if (retestStatus) return retestStatus;
  if (contentBlock === 'pre_test') return t('journal-empty-states.learn-something-new');
  if (dayInBlock === null) return t('journal-empty-states.get-set-up');
  if (dayInBlock < 0) return t('journal-empty-states.all-set');
  return progress.isTestOver ? undefined : t('journal-empty-states.lets-do-tests');
}
