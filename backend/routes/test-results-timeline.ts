import { GUT_RESULTS_MARGIN_DAYS } from '~/domain/test-programme/study';
import { createService } from '../request.ts';
import { addDays, dayOf } from '../rules/days.ts';
import { dayOfStudy, NO_TEST_DAY, resultsDueOn } from '../rules/study.ts';
import { GUT_RESULTS_AFTER_DAYS } from '../rules/testing-cycles.ts';

/** Where the samples of a member's first test are, and when their results come. */
export const resultsTimelineService = createService();

/** The study days on which the laboratory has each sample. */
const SAMPLES_ARRIVE = { dbs: 6, cgm: 15, microbiome: 8 };

resultsTimelineService.get('/build-timeline', (c) => {
  const { study } = c.var.member;
  const today = dayOf(c.var.clock.now(), 'UTC');
  const statusOn = (day: number) =>
    study && study.startAt !== NO_TEST_DAY && dayOfStudy(study, day) <= today ? 'DONE' : 'PENDING';
  const bloodResultsDay = resultsDueOn(study);
  return c.json({
    sample_analysis: {
      dbs_test_status: statusOn(SAMPLES_ARRIVE.dbs),
      cgm_test_status: statusOn(SAMPLES_ARRIVE.cgm),
      microbiome_test_status: statusOn(SAMPLES_ARRIVE.microbiome),
    },
    results_ready_to_view: {
      expected: bloodResultsDay && addDays(bloodResultsDay, GUT_RESULTS_AFTER_DAYS - GUT_RESULTS_MARGIN_DAYS),
    },
  });
});
