import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t, translateDynamicKey } from '~/translations/i18n';
import type { TextOptions, TranslationKey } from '~/translations/types';
import { commaSeparatedListBuilder } from '~/utils/format-text';
import { getRoundedScore } from '~/utils/quantities';

import {
  getCardioVascularDiseaseLabel,
  getEthnicityLabel,
  getGutConditionsLabel,
  getMenopauseLabel,
} from '../shared/answer-labels';
import type { PlaybackModule } from '../shared/factor-impact';
import { describeSleep } from '../shared/use-you-told-us-sleep';

/** What is known of the member that their factors depend on. */
export interface MemberFacts {
  assessment: HealthAssessment;
  /** In years; -1 when nobody knows. */
  age: number;
  sex?: string | null;
  /** Of the first test. */
  microbiomeScore?: number;
  dietScore?: number;
}

/** What these tell of the member stands in their profile; all else they have answered. */
export const factorsOfProfile = ['age', 'sex-at-birth'];

export const factorSections = [
  'your-results-show',
  'you-told-us',
  'science-says',
  'this-means',
  'can-do',
] as const;
type Section = (typeof factorSections)[number];

export interface FactorBody {
  /** Empty texts are left out. */
  texts: Record<Section, string>;
  /** Where the member can change what they told, or tell it. */
  edit?: { screen: 'EditSleepInfo' | 'EditExerciseInfo'; editMode: 'add' | 'edit' };
}

interface Answer {
  /** The texts that speak to this answer, beside those that hold for all. */
  branch?: string;
  values?: TextOptions;
  /** Which of several texts of science fits. */
  science?: number;
  /** These sections have nothing to say. */
  without?: Section;
  /** In place of the text that the table holds. */
  youToldUs?: string;
  edit?: FactorBody['edit'];
}

const FACTORS = 'results-playback.contributing-factors';
const resultNames = { bloodSugar: 'blood-sugar', bloodFat: 'blood-fat', microbiome: 'gut-health' };

/** What a factor has to do with a result, and with this member. */
export function describeFactor(factor: string, result: PlaybackModule, facts: MemberFacts): FactorBody {
  const family = factor === 'pre-diabetes' ? 'diabetes' : factor;
  const answer = answers[family]?.(facts, result) ?? {};
  const { branch, values, science, without, youToldUs, edit } = answer;

  const resultName = resultNames[result];
  const ofResult = [`${branch}.${resultName}`, resultName];
  const ofAll = [branch, ''];
  const find = (places: (string | undefined)[], name: string) =>
    places
      .map((place) =>
        translateDynamicKey(`${FACTORS}.${[family, place, name].filter(Boolean).join('.')}`, {
          ...values,
          defaultValue: '',
        }),
      )
      .find(Boolean) ?? '';
  const textOf = (section: Section): string => {
    if (section === without) return '';
    if (section === 'you-told-us' && youToldUs) return youToldUs;
    // What only the gut knows needs no name of a result.
    const isTold = section === 'you-told-us' || section === 'your-results-show';
    const places = isTold || result === 'microbiome' ? [...ofResult, ...ofAll] : ofResult;
    const numbered =
      section === 'science-says' && science ? find(places, `text-science-says-${science}`) : '';
    return numbered || find(places, `text-${section}`);
  };
  const texts = Object.fromEntries(factorSections.map((section) => [section, textOf(section)])) as Record<
    Section,
    string
  >;
  // An answer alone tells nothing: this result has nothing to do with the factor.
  const hasMeaning = texts['science-says'] || texts['this-means'] || texts['can-do'];
  return hasMeaning ? { texts, edit } : { texts: nothing };
}

const nothing = Object.fromEntries(factorSections.map((section) => [section, ''])) as Record<Section, string>;

type Read = (facts: MemberFacts, result: PlaybackModule) => Answer;

/** An answer that the app doesn't know counts as none. */
const branchOf =
  (field: keyof HealthAssessment, branches: Partial<Record<string, string>>): Read =>
  ({ assessment }) => ({ branch: branches[String(assessment[field])] ?? 'missing' });

/** Answers that name nothing. Alone, they leave nothing to tell again. */
const nameless = ['OTHER', 'PREFER_NOT_TO_SAY', 'DONT_KNOW'];

function nameAll(codes: readonly string[], labelOf: (codes: string[]) => TranslationKey | undefined) {
  if (codes.every((code) => nameless.includes(code))) return '';
  const labels = codes.flatMap((code) => labelOf([code]) ?? []);
  return labels
    .filter((label) => label !== `${FACTORS}.diagnosed`)
    .map((label) => t(label))
    .join(', ');
}

const scoreBranches = { excellent: 'better', good: 'better', poor: 'worse', bad: 'worse', none: undefined };

/** The word for a score goes into the middle of a sentence. */
const inSentence = (word: string, result: PlaybackModule) =>
  result === 'bloodFat' ? word.toLowerCase() : word;

const answers: Partial<Record<string, Read>> = {
  age: ({ age }) => (age < 0 ? { without: 'you-told-us' } : { values: { age } }),
  'sex-at-birth': ({ sex }) =>
    sex === 'M' || sex === 'F'
      ? { values: { sex: t(`results-playback.contributing-factors.sex-at-birth.${sex}`) } }
      : { without: 'you-told-us' },
  sleep({ assessment }) {
    const { goodSleep, youToldUsSleepText: youToldUs } = describeSleep(assessment.avg_sleep_time_min);
    const isKnown = goodSleep !== undefined;
    return {
      branch: isKnown ? (goodSleep ? 'good' : 'bad') : 'missing',
      youToldUs,
      edit: { screen: 'EditSleepInfo', editMode: isKnown ? 'edit' : 'add' },
    };
  },
  'gut-microbiome-health'({ microbiomeScore }, result) {
    const band = calculateFeedbackType(microbiomeScore);
    if (band === 'none') return {};
    const feedback = t(`results-playback.contributing-factors.gut-microbiome-health.${band}`);
    return {
      branch: scoreBranches[band],
      values: { score: getRoundedScore(microbiomeScore), feedback: inSentence(feedback, result) },
    };
  },
  'diet-quality'({ dietScore }, result) {
    const band = calculateFeedbackType(dietScore);
    if (band === 'none') return { branch: 'no-data', without: 'your-results-show' };
    const feedback = t(`results-playback.contributing-factors.diet-quality.${band}`);
    return {
      branch: scoreBranches[band],
      values: { score: getRoundedScore(dietScore), feedback: inSentence(feedback, result) },
    };
  },
  ethnicity({ assessment: { ethnicities } }) {
    const [first = '', ...others] = ethnicities;
    const ethnicity = nameAll(ethnicities, getEthnicityLabel);
    return {
      ...(ethnicity ? { values: { ethnicity } } : { without: 'you-told-us' }),
      science: (others.length === 0 && ethnicityScience[first]) || 4,
    };
  },
  'menopause-status': ({ assessment: { menopause_status } }) => ({
    values: { menopauseStatus: t(getMenopauseLabel(menopause_status) ?? `${FACTORS}.no-data`) },
    science: menopause_status === 'PERI' ? 1 : 2,
  }),
  diabetes: ({ assessment }) => ({ branch: diabetesBranches[assessment.type_of_diabetes ?? ''] }),
  'activity-level'(facts, result) {
    const { branch } = readActivity(facts, result);
    return { branch, edit: { screen: 'EditExerciseInfo', editMode: branch === 'missing' ? 'add' : 'edit' } };
  },
  'stress-level': branchOf('stress_level', { LOW: 'low', MODERATE: 'moderate', HIGH: 'high' }),
  'smoking-status': branchOf('smoking_status', {
    NEVER: 'never',
    FORMER: 'not-currently',
    CURRENT: 'currently',
  }),
  medication({ assessment }) {
    const summary = commaSeparatedListBuilder(medicationPhrases(assessment));
    return summary ? { values: { summary } } : { without: 'you-told-us' };
  },
  'cardiovascular-disease'({ assessment: { type_of_cardiovascular_disease: diseases } }) {
    const type = nameAll(diseases, getCardioVascularDiseaseLabel);
    return type ? { values: { type } } : { without: 'you-told-us' };
  },
  antibiotics: branchOf('antibiotics', { NO: 'not-taken', YES: 'taken-recently' }),
  'delivery-method': branchOf('delivery_method', { VAGINALLY: 'vaginally', CAESAREAN: 'caesarean' }),
  'feeding-method': branchOf('feeding_method', { FORMULA: 'formula', BREAST: 'breastmilk', MIXED: 'mixed' }),
  'gut-conditions'({ assessment }) {
    const gutConditions = nameAll(assessment.gut_conditions, getGutConditionsLabel);
    return gutConditions
      ? {
          youToldUs: t('results-playback.contributing-factors.gut-conditions.you-told-us', { gutConditions }),
        }
      : { without: 'you-told-us' };
  },
  'pet-owner': branchOf('dog_or_cat_owner_status', { CURRENT: 'current', FORMER: 'former', NEVER: 'never' }),
  'where-you-live': ({ assessment: { living_area } }) => ({
    branch: { URBAN: 'urban', SUBURBS: 'suburbs', RURAL: 'rural' }[living_area ?? ''],
    // They have nature around them.
    without: living_area === 'RURAL' ? 'can-do' : undefined,
  }),
};

const readActivity = branchOf('activity_level', { OPTIMAL: 'optimal', MODERATE: 'moderate', LOW: 'low' });

const ethnicityScience: Partial<Record<string, number>> = {
  BLACK_OR_AFRICAN_AMERICAN: 1,
  BLACK_OR_BLACK_BRITISH: 1,
  WHITE: 2,
  ASIAN: 3,
  ASIAN_OR_ASIAN_BRITISH: 3,
};

const diabetesBranches: Partial<Record<string, string>> = {
  GESTATIONAL: 'gestational-diabetes',
  TYPE1: 'type-1-diabetes',
  TYPE2: 'type-2-diabetes',
  PRE_DIABETES: 'other-diabetes',
  DONT_KNOW: 'other-diabetes',
  OTHER: 'other-diabetes',
};

function medicationPhrases(assessment: HealthAssessment): string[] {
  const medication = t('results-playback.contributing-factors.medication.medication').toLowerCase();
  const toTreat = (name: string | undefined, issue: string) =>
    t('results-playback.contributing-factors.medication.to-treat', { medication: name, issue });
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
      ? [t('results-playback.contributing-factors.medication.blood-thinners').toLowerCase()]
      : []),
  ];
}
