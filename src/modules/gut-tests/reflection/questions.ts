import '~/translations/en/reflection';
import type { TranslationKey } from '~/translations/types';

/** Value of a slider without an answer. Each slider starts with it. */
export const NO_ANSWER = 'NO ANSWER';

export interface Option {
  value: string;
  label: TranslationKey;
}

const noAnswer: Option = { value: NO_ANSWER, label: 'reflection.option-no-answer' };

export const hungerOptions: readonly Option[] = [
  noAnswer,
  { value: 'NEVER', label: 'reflection.option-never' },
  { value: 'RARELY', label: 'reflection.option-rarely' },
  { value: 'SOMETIMES', label: 'reflection.option-sometimes' },
  { value: 'OFTEN', label: 'reflection.option-often' },
  { value: 'ALL THE TIME', label: 'reflection.option-all-the-time' },
];

export const energyOptions: readonly Option[] = [
  noAnswer,
  { value: 'EXTREMELY LETHARGIC', label: 'reflection.option-extremely-lethargic' },
  { value: 'VERY LETHARGIC', label: 'reflection.option-very-lethargic' },
  { value: 'SLIGHTLY LETHARGIC', label: 'reflection.option-slightly-lethargic' },
  { value: 'SLIGHTLY ENERGETIC', label: 'reflection.option-slightly-energetic' },
  { value: 'VERY ENERGETIC', label: 'reflection.option-very-energetic' },
  { value: 'EXTREMELY ENERGETIC', label: 'reflection.option-extremly-energetic' },
];

export const adviceOptions: readonly Option[] = [
  noAnswer,
  { value: 'NOT FOLLOW', label: 'reflection.option-not-follow' },
  { value: 'SLIGHTLY', label: 'reflection.option-slightly' },
  { value: 'MODERATELY', label: 'reflection.option-moderately' },
  { value: 'FULLY', label: 'reflection.option-fully' },
];

export const easinessOptions: readonly Option[] = [
  noAnswer,
  { value: 'VERY HARD', label: 'reflection.option-very-hard' },
  { value: 'SOMEWHAT HARD', label: 'reflection.option-somewhat-hard' },
  { value: 'NEITHER EASY NOR HARD', label: 'reflection.option-neither-easy-nor-hard' },
  { value: 'SOMEWHAT EASY', label: 'reflection.option-somewhat-easy' },
  { value: 'VERY EASY', label: 'reflection.option-very-easy' },
];

export const poopCountOptions: readonly Option[] = [
  { value: NO_ANSWER, label: 'reflection.option-empty' },
  { value: '0', label: 'reflection.option-0-times' },
  { value: '1', label: 'reflection.option-1-times' },
  { value: '2', label: 'reflection.option-2-times' },
  { value: '3', label: 'reflection.option-3-times' },
  { value: '4', label: 'reflection.option-4-times' },
  { value: '5+', label: 'reflection.option-5-times' },
];

/** The highest number of stool types that members can select, by how often they pooped. */
export const POOP_COUNT_VALUES: Readonly<Record<string, number>> = {
  '0': 0,
  '1': 1,
  '2': 2,
  '3': 3,
  '4': 4,
  '5+': 5,
};
