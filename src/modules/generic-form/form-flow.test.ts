import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import type { FormChoice, FormCondition, FormPageConfig } from '~/services/forms/types';

import type { FormAnswer, FormAnswers } from './answers';
import { getNewSelectedValues, getQuestionTypeI18nKey } from './components/choice-question';
import { getNextPageIndex, getVisibleComponents } from './form-flow';

const choice = (choiceId: string): FormChoice => ({ choiceId, text: choiceId });
const answers: FormAnswers = new Map<string, FormAnswer | undefined>([
  ['food', [choice('a'), choice('b')]],
  ['days', 3],
  ['open', undefined],
]);

test.each<[FormCondition, boolean]>([
  [{ values: { food: ['b'], days: [4] } }, true],
  [{ operator: 'OR', values: { food: ['c'], days: [3] } }, true],
  [{ operator: 'AND', values: { food: ['a'], days: [3] } }, true],
  [{ operator: 'AND', values: { food: ['a'], days: [4] } }, false],
  [{ operator: 'AND', values: { food: ['a'], open: ['a'] } }, false],
  [{ operator: 'OR', values: { food: undefined } }, false],
  [{ operator: 'OR', values: {} }, true],
])('with the condition %j, the footnote is visible: %s', (visibilityCriteria, isVisible) => {
  const footnote = { category: 'decorator', type: 'footnote', body: 'Note', visibilityCriteria } as const;
  expect(getVisibleComponents([footnote], answers)).toHaveLength(isVisible ? 1 : 0);
});

test('the first matching branch decides the next page, otherwise the page itself; a missing page ends the form', () => {
  const page = (id: string, more: Partial<FormPageConfig>): FormPageConfig => ({
    id,
    components: [],
    cta: {},
    nextPageId: null,
    ...more,
  });
  const pages = [
    page('start', {
      nextPageId: 'end',
      branchCriteria: [
        { operator: 'OR', values: {}, nextPageId: 'end' },
        { values: { food: ['a'] }, nextPageId: 'middle' },
        { operator: 'AND', values: {}, nextPageId: 'start' },
      ],
    }),
    page('middle', { nextPageId: 'nowhere' }),
    page('end', {}),
  ];
  clearCrashReports();
  expect([0, 1, 2, 3].map((index) => getNextPageIndex(index, { pages }, answers))).toEqual([
    1,
    undefined,
    undefined,
    undefined,
  ]);
  expect(getNextPageIndex(0, { pages }, new Map())).toBe(0);
  expect(getCrashReports()).toMatchObject([{ message: 'The form has no page "nowhere"' }]);
});

test('a tap selects a choice if the limit allows it, and a second tap deselects it', () => {
  const [a, b, c] = ['a', 'b', 'c'].map(choice) as [FormChoice, FormChoice, FormChoice];
  const after = (tapped: FormChoice, selectedValues: FormChoice[], maxChoices: number) =>
    getNewSelectedValues({ choice: tapped, selectedValues, maxChoices });
  expect(after(b, [a], 1)).toEqual([b]);
  expect(after(a, [a], 1)).toEqual([]);
  expect(after(c, [a, b], 2)).toEqual([a, b]);
  expect(after(c, [b, a], 3)).toEqual([b, a, c]);

  const kindOf = (min?: number, max?: number) =>
    getQuestionTypeI18nKey({
      isSingleSelect: max === 1,
      hasMinChoices: min !== undefined,
      hasMaxChoices: max !== undefined,
      hasEqualMaxMin: min === max,
    });
  expect([kindOf(), kindOf(2), kindOf(2, 4), kindOf(2, 2), kindOf(1, 1)]).toEqual([
    'multi-select-max',
    'multi-select-min',
    'multi-select-min-max',
    'multi-select-equal',
    'single-select',
  ]);
});
