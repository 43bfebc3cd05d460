import {
  decoratorTransforms,
  transformForm,
  transformSelect,
  transformSlider,
  transformTextChoice,
  type ComponentTransform,
  type ServerChoice,
  type ServerForm,
  type ServerPage,
} from './transform-form';
import type { FormChoice, FormConfig } from './types';

/** In quizzes of version 1, the page contains the id of the correct choice. */
function judge(choiceId: string, { validation }: ServerPage): FormChoice['validation'] {
  if (!validation) return undefined;
  if (choiceId === validation.expectedChoiceId) return { isCorrect: true };
  const { label, title, body, cta } = validation.errorMessage;
  return { isCorrect: false, message: { label, title, body, cta: { text: cta } } };
}

function componentTransformsOf(page: ServerPage): Record<string, ComponentTransform> {
  const textChoice = (choice: ServerChoice): FormChoice => ({
    ...transformTextChoice(choice),
    validation: judge(choice.choiceId, page),
  });
  const iconChoice = (choice: ServerChoice) => ({ ...textChoice(choice), iconName: choice.iconName });
  const imageChoice = (choice: ServerChoice) => ({
    ...textChoice(choice),
    remoteURL: choice.remoteURL ?? '',
  });
  return {
    ...decoratorTransforms,
    textBlock: ({ title = '', body, isCentered = false }) => ({
      category: 'decorator',
      type: 'textBlock',
      title,
      body,
      isCentered,
    }),
    video: ({ remoteURL = '', height = 0 }) => ({ category: 'decorator', type: 'video', remoteURL, height }),
    singleSelectText: transformSelect('singleSelectText', textChoice),
    multiSelectText: transformSelect('multiSelectText', textChoice),
    singleSelectIcon: transformSelect('singleSelectIcon', iconChoice),
    multiSelectIcon: transformSelect('multiSelectIcon', iconChoice),
    singleSelectImage: transformSelect('singleSelectImage', imageChoice),
    multiSelectImage: transformSelect('multiSelectImage', imageChoice),
    slider: transformSlider,
  };
}

export const transformFormConfigV1Response = (form: ServerForm): FormConfig =>
  transformForm(form, componentTransformsOf, ({ text = '', accessibilityHint }) => ({
    text,
    accessibilityHint: accessibilityHint ?? undefined,
  }));
