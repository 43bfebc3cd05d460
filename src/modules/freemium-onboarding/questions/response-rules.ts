import { t } from '~/translations/i18n';

import { servedPictures } from '../served-pictures';
import { MealCommitmentOptionKey } from './commitments';
import {
  EnergyQuestionOptionKey,
  FoodChoicesConfidenceQuestionOptionKey,
  GutHealthImportanceQuestionOptionKey,
  HealthyEatingBarriersOptionKey,
  PlantVarietyOptionKey,
  ReadyToMakeChangesQuestionOptionKey,
  SleepQuestionOptionKey,
  WorriedProcessedFoodQuestionOptionKey,
} from './quiz-questions';

// What Lumo says to an answer, and how it looks while it does.

const { LUMO_CALM, LUMO_FULL_BODY, LUMO_TREATMENT_2 } = servedPictures;

type Answer = string | undefined;

/** The result of that answer; the last one stands for all others, and for none. */
const choose = <const Result>(
  answer: Answer,
  results: Readonly<Record<string, Result>>,
  otherwise: Result,
): Result => results[answer ?? ''] ?? otherwise;

export const getSleepEnergyResponseTitle = (sleep: Answer, energy: Answer) =>
  sleep === SleepQuestionOptionKey.SOLID && energy === EnergyQuestionOptionKey.NOPE
    ? t('onboarding-question.sleep-energy-response.title-2')
    : t('onboarding-question.sleep-energy-response.title-1');

export function getReadyToMakeChangesResponseTitle(answer: Answer) {
  const { READY, CURIOUS } = ReadyToMakeChangesQuestionOptionKey;
  const number = choose(answer, { [READY]: 1, [CURIOUS]: 2 }, 3);
  return t(`onboarding-question.ready-to-make-changes-response.title-${number}`);
}

export function getGutHealthImportanceResponseTitle(answer: Answer) {
  const { DONT_KNOW_MUCH, KEEP_IN_MIND } = GutHealthImportanceQuestionOptionKey;
  const number = choose(answer, { [DONT_KNOW_MUCH]: 1, [KEEP_IN_MIND]: 2 }, 3);
  return t(`onboarding-question.gut-health-response.title-${number}`);
}

export function getLumoImageEnergyResponseImage(answer: Answer) {
  const { KEEP_IN_MIND, TOP_PRIORITY } = GutHealthImportanceQuestionOptionKey;
  return choose(answer, { [KEEP_IN_MIND]: LUMO_FULL_BODY, [TOP_PRIORITY]: LUMO_TREATMENT_2 }, LUMO_CALM);
}

export function getFoodChoiceConfidenceResponseTitle(answer: Answer) {
  const { NOT_CONFIDENT, UNSURE, SOMEWHAT_CONFIDENT } = FoodChoicesConfidenceQuestionOptionKey;
  const number = choose(answer, { [NOT_CONFIDENT]: 1, [UNSURE]: 1, [SOMEWHAT_CONFIDENT]: 2 }, 3);
  return t(`onboarding-question.food-choices-confidence-response.title-${number}`);
}

export function getLumoImageFoodChoiceConfidenceResponseImage(answer: Answer) {
  const { SOMEWHAT_CONFIDENT, PRETTY_CONFIDENT, VERY_CONFIDENT } = FoodChoicesConfidenceQuestionOptionKey;
  const pictures = {
    [SOMEWHAT_CONFIDENT]: LUMO_CALM,
    [PRETTY_CONFIDENT]: LUMO_TREATMENT_2,
    [VERY_CONFIDENT]: LUMO_TREATMENT_2,
  };
  return choose(answer, pictures, LUMO_FULL_BODY);
}

export function getWorriedProcessedFoodResponseTitle(answer: Answer) {
  const { VERY_CONCERNED, AVOID } = WorriedProcessedFoodQuestionOptionKey;
  const number = choose(answer, { [VERY_CONCERNED]: 1, [AVOID]: 2 }, 3);
  return t(`onboarding-question.worried-processed-food-response.title-${number}`);
}

function choosePlantVarietyResponse(answer: Answer) {
  const { FEWER_THAN_TEN, TEN_TO_TWENTY, TWENTY_TO_THIRTY, OVER_THIRTY } = PlantVarietyOptionKey;
  const numbers = {
    [FEWER_THAN_TEN]: 1,
    [TEN_TO_TWENTY]: 2,
    [TWENTY_TO_THIRTY]: 2,
    [OVER_THIRTY]: 3,
  } as const;
  return choose(answer, numbers, 4);
}

export const getPlantVarietyResponseTitle = (answer: Answer) =>
  t(`onboarding-question.plant-variety-response.title-${choosePlantVarietyResponse(answer)}`);

export const getPlantVarietyResponseCTA = (answer: Answer) =>
  t(`onboarding-question.plant-variety-response.cta-${choosePlantVarietyResponse(answer)}`);

export const getRewiresBrainResponseTitle = () => t('onboarding-question.rewires-brain-response.title');

export function getMealCommitmentResponseTitle(answer: Answer) {
  const number = choose(answer, { [MealCommitmentOptionKey.SOME]: 2, [MealCommitmentOptionKey.ONE]: 3 }, 1);
  return t(`onboarding-question.meal-commitment-response.title-${number}`);
}

export function getMealCommitmentLumoImageUrl(answer: Answer) {
  const { SOME, ONE } = MealCommitmentOptionKey;
  return choose(answer, { [SOME]: LUMO_CALM, [ONE]: LUMO_FULL_BODY }, LUMO_TREATMENT_2);
}

export function getHealthyEatingBarriersResponseTitle(answer: Answer) {
  const { MOTIVATION, BUSY, OTHER } = HealthyEatingBarriersOptionKey;
  const number = choose(answer, { [MOTIVATION]: 2, [BUSY]: 3, [OTHER]: 4 }, 1);
  return t(`onboarding-question.healthy-eating-barriers-response.title-${number}`);
}

export function getHealthyEatingBarriersResponseImage(answer: Answer) {
  const { FORGET, MOTIVATION, BUSY } = HealthyEatingBarriersOptionKey;
  return [FORGET, MOTIVATION, BUSY].some((barrier) => barrier === answer) ? LUMO_FULL_BODY : LUMO_CALM;
}
