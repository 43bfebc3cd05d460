import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t, translateDynamicKey } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { commaSeparatedListBuilder } from '~/utils/format-text';

export const factorSections = [
  'your-results-show',
  'you-told-us',
  'science-says',
  'this-means',
  'can-do',
] as const;
type Section = (typeof factorSections)[number];

export type FactorTexts = Partial<Record<Section, string>>;

export const FACTORS = 'results-playback.contributing-factors';

/** The sections that have a text in this place, wherever of several it is. */
type SaidIn<Place extends string> = {
  [Name in Section]: `${typeof FACTORS}.${Place}.text-${Name}` extends TranslationKey ? Name : never;
}[Section];

/** The texts of these sections. The compiler knows which there are. */
export const say = <Place extends string>(place: Place, ...sections: SaidIn<Place>[]): FactorTexts =>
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

export function medicationPhrases(assessment: HealthAssessment): string[] {
  const medication = t(`${FACTORS}.medication.medication`).toLowerCase();
  const toTreat = (name: string | undefined, issue: string) =>
    t(`${FACTORS}.medication.to-treat`, { medication: name, issue });
  const forCholesterol = assessment.cholesterol_or_blood_fats_medication;
  return [
    ...(forCholesterol.length > 0
      ? [
          toTreat(
            forCholesterol.includes('OTHER') ? medication : commaSeparatedListBuilder(forCholesterol, true),
            'cholesterol',
          ),
        ]
      : []),
    ...(assessment.diabetes_medication ? [toTreat(medication, 'diabetes')] : []),
    ...(assessment.blood_thinning_medication
      ? [t(`${FACTORS}.medication.blood-thinners`).toLowerCase()]
      : []),
  ];
}
