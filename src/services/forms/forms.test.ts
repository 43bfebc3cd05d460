import { startBackend } from 'test/backend';

import { formsEndpoints } from './endpoints';
import type { ServerForm } from './transform-form';
import { transformFormConfigV1Response } from './transform-v1';
import { transformFormConfigV2Response } from './transform-v2';

const page = (components: ServerForm['pages'][number]['components'], more = {}): ServerForm => ({
  id: 'form',
  title: 'Form',
  pages: [{ id: 'page', components, cta: {}, ...more }],
});
const choices = ['a', 'b'].map((choiceId) => ({
  choiceId,
  text: choiceId,
  answerNumeric: 3,
  answerText: 'three',
}));

test('a form loads in its own version, and its answers are accepted', async () => {
  const { store, log } = await startBackend('frank');
  const { getFormConfig, getFormConfigV2, saveResponse } = formsEndpoints.endpoints;
  const id = 'e298f175-90f4-4a92-8fe7-8c9bf74e1814';
  const form = await store.dispatch(getFormConfig.initiate({ id, locale: 'en' })).unwrap();
  expect(form.pages.map(({ nextPageId }) => nextPageId)).toEqual(['often', null]);
  expect((await store.dispatch(getFormConfigV2.initiate({ id, locale: 'en' }))).error).toMatchObject({
    status: 404,
  });

  const now = new Date().toISOString();
  const formResponse = { id, locale: 'en', startedAt: now, completedAt: now };
  const userQuestionResponses = [
    { id: 'like', userChoiceResponses: [{ choiceId: 'a', answerText: 'Very much' }] },
    { id: 'often', answerNumeric: 5 },
  ];
  const sent = store.dispatch(
    saveResponse.initiate({ formResponse: { ...formResponse, userQuestionResponses } }),
  );
  expect((await sent).error).toBeUndefined();
  expect(log).toEqual([]);
});

test('a form throws if its version doesn’t support one of its components', () => {
  const unknown = (type: string) => page([{ type: 'textBlock', title: 'Hello' }, { type }]);
  expect(() => transformFormConfigV1Response(unknown('numberedList'))).toThrow(
    'Unsupported component type: numberedList',
  );
  expect(() => transformFormConfigV2Response(unknown('video'))).toThrow('Unsupported component type: video');
});

test('version 1 stores the correct choice in the page, and version 2 in the choices', () => {
  const question = { type: 'singleSelectIcon', questionId: 'q', choices };
  const errorMessage = { title: 'Oops', cta: 'Again' };
  const first = page([question], { validation: { expectedChoiceId: 'b', errorMessage } });
  expect(transformFormConfigV1Response(first).pages[0]?.components[0]).toMatchObject({
    choices: [
      {
        answerNumeric: 3,
        validation: { isCorrect: false, message: { title: 'Oops', cta: { text: 'Again' } } },
      },
      { validation: { isCorrect: true } },
    ],
  });

  const message = { title: 'Oops', cta: { text: 'Again' } };
  const judged = [{ ...choices[0]!, validation: { isCorrect: false, message } }, choices[1]!];
  const second = page([{ ...question, choices: judged }]);
  expect(transformFormConfigV2Response(second).pages[0]?.components[0]).toMatchObject({
    choices: [
      { answerNumeric: undefined, answerText: 'three', validation: { isCorrect: false, message } },
      { validation: undefined },
    ],
  });
});

test('missing fields of a form get their defaults', () => {
  const form = page([
    { type: 'slider', questionId: 'q', sliderEndpointLabels: ['Never', 'Often', 'Always'] },
    { type: 'responseRecapCard', image: { remoteURL: 'https://kiv.test/a.png' } },
    { type: 'card', visibilityCriteria: { operator: { operator: 'AND' }, values: { q: [1] } } },
  ]);
  const [first] = transformFormConfigV1Response(form).pages;
  expect(first).toMatchObject({ cta: { text: '' }, nextPageId: null, branchCriteria: undefined });
  expect(first?.components).toMatchObject([
    { sliderConfig: { first: 0, last: 10, increment: 1 }, sliderEndpointLabels: ['Never', 'Often'] },
    { image: { type: 'image', width: 0, height: 0 }, horizontalAlignment: 'center' },
    { title: '', visibilityCriteria: { operator: 'AND', values: { q: [1] } } },
  ]);
});
