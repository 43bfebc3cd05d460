import {
  decoratorTransforms,
  transformForm,
  transformSelect,
  transformSlider,
  transformTextChoice,
  type ComponentTransform,
  type ServerChoice,
  type ServerForm,
} from './transform-form';
import type { FormChoice, FormConfig } from './types';

/** In quizzes of version 2, each choice says whether it is correct. */
function judge({ validation }: ServerChoice): FormChoice['validation'] {
  if (!validation) return undefined;
  const { isCorrect, message } = validation;
  if (!message) return { isCorrect };
  const { label, title, body, cta } = message;
  const { text, accessibilityHint } = cta ?? {};
  return { isCorrect, message: { label, title, body, cta: { text, accessibilityHint } } };
}

const textChoice = (choice: ServerChoice): FormChoice => ({
  ...transformTextChoice(choice),
  validation: judge(choice),
});

/** Choices with an icon only have a text as their answer. */
const iconChoice = (choice: ServerChoice): FormChoice => ({
  ...textChoice(choice),
  answerNumeric: undefined,
  answerBool: undefined,
  iconName: choice.iconName,
});

const componentTransforms: Record<string, ComponentTransform> = {
  ...decoratorTransforms,
  numberedList: ({ list = [] }) => ({ category: 'decorator', type: 'numberedList', list }),
  singleSelectText: transformSelect('singleSelectText', textChoice),
  multiSelectText: transformSelect('multiSelectText', textChoice),
  singleSelectIcon: transformSelect('singleSelectIcon', iconChoice),
  multiSelectIcon: transformSelect('multiSelectIcon', iconChoice),
  slider: transformSlider,
};

export const transformFormConfigV2Response = (form: ServerForm): FormConfig =>
  transformForm(
    form,
    () => componentTransforms,
    ({ text, accessibilityHint }) => ({ text, accessibilityHint: accessibilityHint ?? undefined }),
  );
