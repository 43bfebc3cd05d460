import { z } from 'zod';

import type { userHealthAssessmentEndpoints } from '~/services/user-health-assessment/endpoints';

import type { AnswerTo } from '../answers.ts';
import { healthAnswers } from '../kept/health-answers.ts';
import { createService, readBody, type MembersOnly } from '../request.ts';
import { assess } from '../rules/test-programme/health-assessment.ts';

/** The member’s answers about their health and habits. */
export const userHealthAssessmentService = createService();

const answersOf = ({ database, member }: MembersOnly['Variables']) =>
  healthAnswers(database).get(member.id)?.answers ?? {};

userHealthAssessmentService.get(
  '/public/assessment/mapped/me',
  (c): AnswerTo<typeof userHealthAssessmentEndpoints, 'getAssessments'> => c.json(assess(answersOf(c.var))),
);

userHealthAssessmentService.get(
  '/public/questions/me',
  (c): AnswerTo<typeof userHealthAssessmentEndpoints, 'getQuestions'> =>
    c.json(Object.entries(answersOf(c.var)).map(([id, answer]) => ({ id, answer: String(answer) }))),
);

const time = z.string().regex(/^([01]\d|2[0-3]):[0-5]\d$/, 'Not a time of day');
const minutes = z.string().regex(/^\d{1,5}$/, 'Not a number of minutes');

export const writtenAnswer = z.discriminatedUnion('id', [
  z.object({
    id: z.enum(['SLEEP_TIME', 'WAKE_UP_TIME', 'SLEEP_TIME_DAYS_OFF', 'WAKE_UP_TIME_DAYS_OFF']),
    answer: time,
  }),
  z.object({
    id: z.enum(['MODERATE_VIGOROUS_ACTIVITIES', 'RESISTANCE_EXERCISE', 'SITTING_ON_WEEKDAY']),
    answer: minutes,
  }),
]);

userHealthAssessmentService.post(
  '/public/questions/me/bulk-edit',
  async (c): Promise<AnswerTo<typeof userHealthAssessmentEndpoints, 'setQuestions'>> => {
    const { questions } = await readBody(c, z.object({ questions: z.array(writtenAnswer).max(100) }));
    const changed = Object.fromEntries(questions.map(({ id, answer }) => [id, answer]));
    const { database, member } = c.var;
    const answers = { ...answersOf(c.var), ...changed };
    healthAnswers(database).save({ id: member.id, username: member.id, answers });
    return c.json({});
  },
);
