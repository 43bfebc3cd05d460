import { transformFormConfigV2Response } from '~/services/forms/transform-v2';
import {
  transformMealRecognitionResponse,
  transformMealRecognitionResponseV3,
} from '~/services/meal-recognition/transforms';
import { mapLevels, mapProgram } from '~/services/programs/mappers';
import { transformTestingHistory } from '~/services/user-test-results/endpoints';

// Responses as real services send them, with `null` for missing values.
const question = {
  type: 'multiSelectText',
  questionId: 'q',
  choices: null,
  minChoices: null,
  visibilityCriteria: null,
};
const form = {
  id: 'form',
  title: 'Form',
  description: null,
  pages: [
    {
      id: 'page',
      components: [question],
      cta: null,
      nextPageId: null,
      branchCriteria: null,
      validation: null,
    },
  ],
};
const task = {
  id: 't',
  status: 'ACTIVE',
  user_activities: null,
  task: { id: 'x', type: 'LEARN', datocms_schema: null },
};
const levels = [
  { id: '1', level: { id: 'a', datocms_schema: { playback: null } }, tasks: [task] },
  { id: '2', level: { id: 'b', datocms_schema: null }, tasks: null },
];
const meal = { id: 'm', meal_name: 'Soup', servings: null, unmatched_servings: null };
const stream = { recipe: { id: null, servings: null, text_servings: null }, swap_candidates: null };
const program = {
  id: 'p',
  datocms_schema: { program_topics: null, header_video: null, program_goals: null },
};

test.each<[string, (answer: never) => unknown, unknown, unknown]>([
  [
    'a form',
    transformFormConfigV2Response,
    form,
    { pages: [{ components: [{ choices: [] }], nextPageId: null }] },
  ],
  ['a programme', mapProgram, program, { programId: 'p', programTopicItems: undefined }],
  ['its levels', mapLevels, levels, [{ tasks: [{ taskType: 'LEARN' }] }, { tasks: [] }]],
  ['no levels', mapLevels, null, []],
  ['a recognised meal', transformMealRecognitionResponse, meal, { name: 'Soup', servings: [] }],
  ['a streamed meal', transformMealRecognitionResponseV3, stream, { servings: [], unmatchedServings: [] }],
  ['test results', transformTestingHistory, { test_results: null }, { test_results: [] }],
])('reads %s in which a list or record is null', (_, transform, answer, expected) => {
  expect(transform(answer as never)).toMatchObject(expected as object);
});

test('a response without required data still fails', () => {
  expect(() => transformFormConfigV2Response({ ...form, pages: null } as never)).toThrow(TypeError);
  expect(() => mapLevels([{ id: '1', level: null, tasks: [] }] as never)).toThrow(TypeError);
});
