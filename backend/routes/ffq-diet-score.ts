import { createService } from '../request.ts';
import { firstDietScoreOf } from './scoring-service.ts';

/** The score of the diet that the member described before their test. */
export const dietAssessmentService = createService();

dietAssessmentService.get('/', (c) => c.json({ ffq_diet_score: firstDietScoreOf(c.var) }));
