import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t, translateDynamicKey } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

export const factorSections = [
  'your-results-show',
  'you-told-us',
  'science-says',
  'this-means',
  'can-do',
] as const;
type Section = (typeof factorSections)[number];

/** Facts about the member that decide what the pages say. */
export interface MemberFacts {
  assessment: HealthAssessment;
  /** In years, or -1 if it isn't known. */
  age: number;
  sex?: string | null;
  /** Gut score of the first test, from which the blood results come, too. */
  microbiomeScore?: number;
  dietScore?: number;
}

/** The text of each section. Sections without a text aren't shown. */
export type FactorPage = Partial<Record<Section, string>> & {
  /** The screen on which the member can add or change their answers. */
  edit?: { screen: 'EditSleepInfo' | 'EditExerciseInfo'; editMode: 'add' | 'edit' };
};
export type Pages = Partial<Record<string, (facts: MemberFacts) => FactorPage | undefined>>;
export type BloodResult = 'blood-sugar' | 'blood-fat';
export type Result = BloodResult | 'gut-health';

export const [, told, science, means, canDo] = factorSections;

export const FACTORS = 'results-playback.contributing-factors';

/**
 * The sections that have a text under this key. If `Place` is a union, each of its keys must have the text.
 */
type SaidIn<Place extends string> = {
  [Name in Section]: `${typeof FACTORS}.${Place}.text-${Name}` extends TranslationKey ? Name : never;
}[Section];

/** Returns the texts of these sections. The compiler rejects sections without a text. */
export const say = <Place extends string>(place: Place, ...sections: SaidIn<Place>[]): FactorPage =>
  Object.fromEntries(
    sections.map((section) => [section, translateDynamicKey(`${FACTORS}.${place}.text-${section}`)]),
  );

/** Returns the name of an answer, or `undefined` if the app doesn't know the answer. */
export const nameOf = <Name extends string>(answer: string | null, names: Partial<Record<string, Name>>) =>
  names[answer ?? ''];

/** Answers without a specific name. If a member gave no others, the page doesn't repeat them. */
const nameless = ['OTHER', 'PREFER_NOT_TO_SAY', 'DONT_KNOW'];

/** Returns the names of the member’s answers, separated by commas. */
export function nameAll(codes: readonly string[], labelOf: (codes: string[]) => TranslationKey | undefined) {
  if (codes.every((code) => nameless.includes(code))) return '';
  const labels = codes.flatMap((code) => labelOf([code]) ?? []);
  return labels
    .filter((label) => label !== `${FACTORS}.diagnosed`)
    .map((label) => t(label))
    .join(', ');
}

/** Many texts distinguish only between better and worse scores. */
export const betterOrWorse = { excellent: 'better', good: 'better', poor: 'worse', bad: 'worse' } as const;

/** The sentences about blood fat need the word for a score in lower case. */
export const toCaseInSentence = (word: string, result: Result) =>
  result === 'blood-fat' ? word.toLowerCase() : word;
