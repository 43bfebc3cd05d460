import type { Context } from 'hono';
import { z } from 'zod';

import type { formsEndpoints } from '~/services/forms/endpoints';

import type { Answer, AnswerTo } from '../answers.ts';
import { formResponses } from '../kept/form-responses.ts';
import { lessonForm } from '../records/lesson-form.ts';
import { found } from '../refusals.ts';
import { createService, readBody } from '../request.ts';
import { forms, type Form } from '../tables/forms.ts';
import { chapters } from '../tables/lessons.ts';
import { instant } from '../times.ts';

/** Questionnaires and lessons, and the members' answers. */
export const formsService = createService();

function findForm(c: Context, wantedId: string): Form | undefined {
  const lesson = chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === wantedId);
  return lesson ? lessonForm(c, lesson) : forms.find(({ id }) => id === wantedId);
}

formsService.get(
  '/public/:version{v1|v2}/config/:id',
  (c): AnswerTo<typeof formsEndpoints, 'getFormConfigV2'> => {
    const form = findForm(c, c.req.param('id'));
    const isOfVersion = c.req.param('version') === `v${form?.version}`;
    return c.json(found(isOfVersion ? form : undefined, 'form'));
  },
);

const id = z.string().max(200);

const answer = z.object({
  id,
  answerText: z.string().max(10_000).optional(),
  answerNumeric: z.number().optional(),
  answerBool: z.boolean().optional(),
});

formsService.post('/public/v1/response', async (c): Promise<Answer<unknown>> => {
  const response = await readBody(
    c,
    z.object({
      id,
      startedAt: instant,
      userQuestionResponses: z
        .array(
          answer.extend({
            userChoiceResponses: z
              .array(answer.omit({ id: true }).extend({ choiceId: id }))
              .max(500)
              .optional(),
          }),
        )
        .max(500),
    }),
  );
  const { database, clock, member } = c.var;
  found(findForm(c, response.id), 'form');
  formResponses(database).save({
    // If the response was lost, the app repeats the request. The id is then the same, so the answers are
    // stored only once.
    id: `${member.id}-${response.id}-${response.startedAt}`,
    username: member.id,
    formId: response.id,
    // Uses the server's clock, like the ends of levels. The phone's clock may be ahead.
    completedAt: clock.now().toISOString(),
    answers: response.userQuestionResponses,
  });
  return c.json({});
});
