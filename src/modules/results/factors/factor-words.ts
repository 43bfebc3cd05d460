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

/** What is known of the member that their factors depend on. */
export interface MemberFacts {
  assessment: HealthAssessment;
  /** In years; -1 when nobody knows. */
  age: number;
  sex?: string | null;
  /** Of the first test, as the blood results. */
  microbiomeScore?: number;
  dietScore?: number;
}

/** Sections without a text are left out. */
export type FactorPage = Partial<Record<Section, string>> & {
  /** Where the member can change what they told, or tell it. */
  edit?: { screen: 'EditSleepInfo' | 'EditExerciseInfo'; editMode: 'add' | 'edit' };
};
export type Pages = Partial<Record<string, (facts: MemberFacts) => FactorPage | undefined>>;
export type BloodResult = 'blood-sugar' | 'blood-fat';
export type Result = BloodResult | 'gut-health';

export const [, told, science, means, canDo] = factorSections;

export const FACTORS = 'results-playback.contributing-factors';

/** The sections that have a text in this place, wherever of several it is. */
type SaidIn<Place extends string> = {
  [Name in Section]: `${typeof FACTORS}.${Place}.text-${Name}` extends TranslationKey ? Name : never;
}[Section];

/** The texts of these sections. The compiler knows which there are. */
export const say = <Place extends string>(place: Place, ...sections: SaidIn<Place>[]): FactorPage =>
  Object.fromEntries(
    sections.map((section) => [section, translateDynamicKey(`${FACTORS}.${place}.text-${section}`)]),
  );

/** An answer that the app doesn't know counts as none. */
export const nameOf = <Name extends string>(answer: string | null, names: Partial<Record<string, Name>>) =>
  names[answer ?? ''];

/** Answers that name nothing. Alone, they leave nothing to tell again. */
const nameless = ['OTHER', 'PREFER_NOT_TO_SAY', 'DONT_KNOW'];

/** The member’s answers, one after the other. */
export function nameAll(codes: readonly string[], labelOf: (codes: string[]) => TranslationKey | undefined) {
  if (codes.every((code) => nameless.includes(code))) return '';
  const labels = codes.flatMap((code) => labelOf([code]) ?? []);
  return labels
    .filter((label) => label !== `${FACTORS}.diagnosed`)
    .map((label) => t(label))
    .join(', ');
}

/** Scores are told in two ways. */
export const halfOf = { excellent: 'better', good: 'better', poor: 'worse', bad: 'worse' } as const;

/** The word for a score goes into the middle of a sentence. */
export const inSentence = (word: string, result: Result) =>
  result === 'blood-fat' ? word.toLowerCase() : word;
