import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { commaSeparatedListBuilder } from '~/utils/format-text';
import { getRoundedScore } from '~/utils/quantities';

import { getCardioVascularDiseaseLabel, getEthnicityLabel, getMenopauseLabel } from '../shared/answer-labels';
import {
  canDo,
  FACTORS,
  betterOrWorse,
  toCaseInSentence,
  means,
  nameAll,
  nameOf,
  say,
  science,
  told,
  type BloodResult,
  type Pages,
} from './factor-words';

/** Returns the pages for factors of blood sugar and blood fat, with the texts for `result`. */
export const getBloodFactorPages = (result: BloodResult): Pages => ({
  'sex-at-birth': ({ sex }) => ({
    ...((sex === 'M' || sex === 'F') && {
      'you-told-us': t(`${FACTORS}.sex-at-birth.text-you-told-us`, {
        sex: t(`${FACTORS}.sex-at-birth.${sex}`),
      }),
    }),
    ...say(`sex-at-birth.${result}`, science, means),
  }),
  'gut-microbiome-health'({ microbiomeScore }) {
    const band = calculateFeedbackType(microbiomeScore);
    if (band === 'none') return undefined;
    const place = `gut-microbiome-health.${betterOrWorse[band]}` as const;
    const feedback = toCaseInSentence(t(`${FACTORS}.gut-microbiome-health.${band}`), result);
    return {
      'your-results-show': t(`${FACTORS}.${place}.text-your-results-show`, {
        score: getRoundedScore(microbiomeScore),
        feedback,
      }),
      ...say(`${place}.${result}`, science, means, canDo),
    };
  },
  ethnicity({ assessment: { ethnicities } }) {
    const [first = '', ...others] = ethnicities;
    const science = (others.length === 0 && ethnicityScience[first]) || 4;
    const ethnicity = nameAll(ethnicities, getEthnicityLabel);
    return {
      ...(ethnicity && { 'you-told-us': t(`${FACTORS}.ethnicity.text-you-told-us`, { ethnicity }) }),
      'science-says': t(`${FACTORS}.ethnicity.${result}.text-science-says-${science}`),
      ...say(`ethnicity.${result}`, means),
    };
  },
  genetics: () => say(`genetics.${result}`, science, means),
  'menopause-status': ({ assessment: { menopause_status } }) => ({
    'you-told-us': t(`${FACTORS}.menopause-status.text-you-told-us`, {
      menopauseStatus: t(getMenopauseLabel(menopause_status) ?? `${FACTORS}.no-data`),
    }),
    ...(result === 'blood-fat'
      ? say(`menopause-status.${result}`, science)
      : {
          'science-says': t(
            `${FACTORS}.menopause-status.${result}.text-science-says-${menopause_status === 'PERI' ? 1 : 2}`,
          ),
        }),
    ...say(`menopause-status.${result}`, means, canDo),
  }),
  diabetes: describeDiabetes(result),
  'pre-diabetes': describeDiabetes(result),
});

export const bloodSugarFactorPages: Pages = {
  'family-history-diabetes': () => ({
    ...say('family-history-diabetes', told),
    ...say('family-history-diabetes.blood-sugar', science, canDo),
  }),
};

export const bloodFatFactorPages: Pages = {
  'family-history-heart': () => ({
    ...say('family-history-heart', told),
    ...say('family-history-heart.blood-fat', science, canDo),
  }),
  medication({ assessment }) {
    const summary = commaSeparatedListBuilder(medicationPhrases(assessment));
    return {
      ...(summary && { 'you-told-us': t(`${FACTORS}.medication.text-you-told-us`, { summary }) }),
      ...say('medication.blood-fat', means, canDo),
    };
  },
  'blood-pressure': () => ({
    ...say('blood-pressure', told),
    ...say('blood-pressure.blood-fat', science, canDo),
  }),
  'familial-hypercholesterolemia-or-hyperlipidemia': () =>
    say('familial-hypercholesterolemia-or-hyperlipidemia.blood-fat', told, science, means, canDo),
  'cardiovascular-disease'({ assessment }) {
    const type = nameAll(assessment.type_of_cardiovascular_disease, getCardioVascularDiseaseLabel);
    return {
      ...(type && { 'you-told-us': t(`${FACTORS}.cardiovascular-disease.text-you-told-us`, { type }) }),
      ...say('cardiovascular-disease.blood-fat', means, canDo),
    };
  },
};

const ethnicityScience: Partial<Record<string, 1 | 2 | 3>> = {
  BLACK_OR_AFRICAN_AMERICAN: 1,
  BLACK_OR_BLACK_BRITISH: 1,
  WHITE: 2,
  ASIAN: 3,
  ASIAN_OR_ASIAN_BRITISH: 3,
};

const describeDiabetes =
  (result: BloodResult): Pages[string] =>
  ({ assessment }) => {
    const type = nameOf(assessment.type_of_diabetes, {
      GESTATIONAL: 'gestational-diabetes',
      TYPE1: 'type-1-diabetes',
      TYPE2: 'type-2-diabetes',
      PRE_DIABETES: 'other-diabetes',
      DONT_KNOW: 'other-diabetes',
      OTHER: 'other-diabetes',
    });
    if (!type) return undefined;
    return {
      ...say(`diabetes.${type}`, told),
      ...(result === 'blood-fat'
        ? say(`diabetes.${type}.${result}`, science, canDo)
        : say(`diabetes.${type}.${result}`, means, canDo)),
      ...(type === 'gestational-diabetes' && say(`diabetes.${type}.${result}`, science)),
    };
  };

function medicationPhrases(assessment: HealthAssessment): string[] {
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
