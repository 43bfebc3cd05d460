import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';

interface Answer {
  /** Name of the answer in analytics events. */
  tapLocation: 'yes' | 'no';
  hasFoodInView: boolean;
  text: string;
  accessibilityHint: string;
  /** The character's response to the answer. */
  celebrationText: string;
}

const answerFor = (tapLocation: Answer['tapLocation']): Answer => ({
  tapLocation,
  hasFoodInView: tapLocation === 'yes',
  text: t(`do-you-have-food.button.${tapLocation}`),
  accessibilityHint: t(`do-you-have-food.accessibility.${tapLocation}`),
  celebrationText: t(`do-you-have-food.celebration.${tapLocation}`),
});

export const foodAtHandAnswers = [answerFor('yes'), answerFor('no')];
