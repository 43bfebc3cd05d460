import type { dietAssessmentApi } from '~/services/monolith/diet-assessment';

import type { AnswerTo } from '../answers.ts';
import { createService } from '../request.ts';
import { firstDietScoreOf } from './scoring-service.ts';

/** The score of the diet that the member described before their test. */
export const dietAssessmentService = createService();

dietAssessmentService.get('/', (c): AnswerTo<typeof dietAssessmentApi, 'getFFQDietScore'> =>
  c.json({ ffq_diet_score: firstDietScoreOf(c.var) }),
);
