import type { Specimen } from '~/domain/test-programme/specimens';
import { GUT_RESULTS_MARGIN_DAYS } from '~/domain/test-programme/study';
import type { resultsTimelineApi } from '~/services/monolith/results-timeline';

import type { AnswerTo } from '../answers.ts';
import { todayOf } from '../kept/member-days.ts';
import { ownFirstResults, ownSpecimenDays } from '../kept/testing-cycles.ts';
import { createService } from '../request.ts';
import { addDays } from '../rules/days.ts';
import { arrivalOf } from '../rules/test-programme/first-results.ts';

/** Shows which samples of a member's first test the laboratory has, and when the results are expected. */
export const resultsTimelineService = createService();

resultsTimelineService.get(
  '/build-timeline',
  (c): AnswerTo<typeof resultsTimelineApi, 'getResultsTimeline'> => {
    const today = todayOf(c.var);
    const specimenDays = ownSpecimenDays(c.var);
    const statusOf = (specimen: Specimen) => {
      const day = specimenDays[specimen];
      return day && arrivalOf(specimen, day) <= today ? 'DONE' : 'PENDING';
    };
    // Missing samples can be sent today at the earliest.
    const { bloodOn, gutOn } = ownFirstResults(c.var, {
      blood: today,
      bloodSugar: today,
      gut: today,
      ...specimenDays,
    });
    return c.json({
      sample_analysis: {
        dbs_test_status: statusOf('blood'),
        cgm_test_status: statusOf('bloodSugar'),
        microbiome_test_status: statusOf('gut'),
      },
      results_ready_to_view: {
        expected: gutOn && addDays(gutOn, -GUT_RESULTS_MARGIN_DAYS),
        metabolic_expected: bloodOn,
      },
    });
  },
);
