import { calculateFeedbackType, type ScoreFeedbackType } from '~/domain/scores/feedback-type';
import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

import {
  getActivityLevelsLabel,
  getAntibioticsLabel,
  getBloodPressureLabel,
  getCardioVascularDiseaseLabel,
  getCholesterolMedicationLabel,
  getDeliveryLabel,
  getDiabetesLabel,
  getDietQualityLabel,
  getEthnicityLabel,
  getFeedingMethodLabel,
  getGutConditionsLabel,
  getLivingAreaLabel,
  getMenopauseLabel,
  getMicrobiomeHealthLabel,
  getPetOwnerLabel,
  getSexAtBirthLabel,
  getSmokingStatusLabel,
  getStressLevelLabel,
} from '../shared/answer-labels';
import type { PlaybackModule } from '../shared/factor-impact';
import { BMI_THRESHOLD } from '../shared/results-constants';

// These functions return the factors that the story of each result lists, in order, with a label for the
// member's answer.

export interface Factor {
  factor: string;
  label: string;
}

const factors = 'results-playback.contributing-factors';

/** Returns an empty string for an answer that the app doesn't know. */
const textOf = (label: TranslationKey | undefined) => (label ? t(label) : '');

const named = (factor: string, label: TranslationKey | undefined): Factor => ({
  factor,
  label: textOf(label),
});

const isFactor = (factor: Factor | false): factor is Factor => factor !== false;

interface Member {
  answers: HealthAssessment;
  sex?: string | null;
  /** -1 when it isn't known. */
  age: number;
}

export function getFactorsOutsideControl(
  playbackModule: PlaybackModule,
  { answers, sex, age }: Member,
): Factor[] {
  if (playbackModule === 'microbiome') {
    return [
      named('antibiotics', getAntibioticsLabel(answers.antibiotics)),
      { factor: 'age', label: age < 0 ? t(`${factors}.no-data`) : String(age) },
      named('delivery-method', getDeliveryLabel(answers.delivery_method)),
      named('feeding-method', getFeedingMethodLabel(answers.feeding_method)),
    ];
  }
  const { menopause_status } = answers;
  const genetics = named('genetics', `${factors}.some-impact`);
  const menopause =
    (menopause_status === 'PERI' || menopause_status === 'POST') &&
    named('menopause-status', getMenopauseLabel(menopause_status));
  const familyHistory =
    playbackModule === 'bloodSugar'
      ? answers.diabetes_family_history === 'YES' &&
        named('family-history-diabetes', `${factors}.family-history-diabetes.diabetes`)
      : answers.heart_disease_family_history === 'YES' &&
        named('family-history-heart', `${factors}.family-history-heart.heart-disease`);
  return [
    familyHistory,
    ...(playbackModule === 'bloodSugar' ? [genetics, menopause] : [menopause, genetics]),
    Boolean(sex) && named('sex-at-birth', getSexAtBirthLabel(sex)),
    named('ethnicity', getEthnicityLabel(answers.ethnicities)),
    age > 0 && { factor: 'age', label: String(age) },
  ].filter(isFactor);
}

/** May return no factors. */
export function getFactorsWithSomeControl(
  playbackModule: PlaybackModule,
  answers: HealthAssessment,
): Factor[] {
  const { bmi, type_of_diabetes, gut_conditions, cholesterol_or_blood_fats_medication } = answers;
  const overweight = bmi !== null && bmi >= BMI_THRESHOLD && { factor: 'bmi', label: String(bmi) };
  if (playbackModule === 'microbiome') {
    return [
      named('where-you-live', getLivingAreaLabel(answers.living_area)),
      gut_conditions.length > 0 && named('gut-conditions', getGutConditionsLabel(gut_conditions)),
      named('pet-owner', getPetOwnerLabel(answers.dog_or_cat_owner_status)),
      named('people-interact', `${factors}.some-impact`),
      overweight,
    ].filter(isFactor);
  }

  const isPreDiabetic = type_of_diabetes === 'PRE_DIABETES';
  const diabetes =
    type_of_diabetes !== null &&
    type_of_diabetes !== 'NONE' &&
    !isPreDiabetic &&
    named('diabetes', getDiabetesLabel(type_of_diabetes));
  if (playbackModule === 'bloodSugar') {
    const preDiabetes = isPreDiabetic && named('pre-diabetes', `${factors}.some-impact`);
    return [diabetes, preDiabetes, overweight].filter(isFactor);
  }
  return [
    cholesterol_or_blood_fats_medication.length > 0 &&
      named('medication', getCholesterolMedicationLabel(cholesterol_or_blood_fats_medication)),
    answers.blood_thinning_medication === true && named('medication', `${factors}.medication.blood-thinners`),
    answers.diabetes_medication === true && named('medication', `${factors}.medication.diabetes`),
    overweight,
    answers.blood_pressure === 'HIGH' &&
      named('blood-pressure', getBloodPressureLabel(answers.blood_pressure)),
    answers.type_of_cardiovascular_disease.length > 0 &&
      named('cardiovascular-disease', getCardioVascularDiseaseLabel(answers.type_of_cardiovascular_disease)),
    diabetes,
    answers.hypercholesterolemia_or_hyperlipidemia === true &&
      named('familial-hypercholesterolemia-or-hyperlipidemia', `${factors}.diagnosed`),
    isPreDiabetic && named('pre-diabetes', `${factors}.diagnosed`),
  ].filter(isFactor);
}

/** Groups of the factors that the member can change, in the order in which they are shown. */
export const factorGroups = ['good-place', 'needs-improvement', 'coming-soon', 'other-areas'] as const;
type FactorGroup = (typeof factorGroups)[number];

interface Habits {
  answers: HealthAssessment;
  dietScore?: number;
  gutScore?: number;
  goodSleep?: boolean;
  avgSleepLabel: string;
}

const habitsInOrder = {
  bloodSugar: [
    'diet-quality',
    'sleep',
    'activity-level',
    'stress-level',
    'smoking-status',
    'gut-microbiome-health',
  ],
  bloodFat: [
    'diet-quality',
    'smoking-status',
    'activity-level',
    'sleep',
    'stress-level',
    'gut-microbiome-health',
  ],
  microbiome: ['diet-quality', 'stress-level', 'sleep', 'activity-level', 'smoking-status'],
} as const;

export function getFactorsInsideControl(
  playbackModule: PlaybackModule,
  { answers, dietScore, gutScore, goodSleep, avgSleepLabel }: Habits,
): (Factor & { group: FactorGroup })[] {
  const { activity_level, stress_level, smoking_status } = answers;
  const dietBand = calculateFeedbackType(dietScore);
  const gutBand = calculateFeedbackType(gutScore);
  const habits = {
    'diet-quality': {
      group: groupOfBand(dietBand, 'other-areas'),
      label: textOf(getDietQualityLabel(dietBand)),
    },
    sleep: { group: goodSleep === undefined ? 'other-areas' : placeOf(goodSleep), label: avgSleepLabel },
    'activity-level': {
      group: groupOfAnswer(activity_level, activity_level === 'OPTIMAL'),
      label: textOf(getActivityLevelsLabel(activity_level)),
    },
    'stress-level': {
      group: groupOfAnswer(stress_level, stress_level === 'LOW'),
      label: textOf(getStressLevelLabel(stress_level)),
    },
    'smoking-status': {
      group: groupOfAnswer(smoking_status, smoking_status !== 'CURRENT'),
      label: textOf(getSmokingStatusLabel(smoking_status)),
    },
    'gut-microbiome-health': {
      group: groupOfBand(gutBand, 'coming-soon'),
      label: textOf(getMicrobiomeHealthLabel(gutBand)),
    },
  } as const;
  return habitsInOrder[playbackModule].map((factor) => ({ factor, ...habits[factor] }));
}

const placeOf = (isGood: boolean): FactorGroup => (isGood ? 'good-place' : 'needs-improvement');

const groupOfAnswer = (answer: string | null, isGood: boolean): FactorGroup =>
  answer === null ? 'other-areas' : placeOf(isGood);

const groupOfBand = (band: ScoreFeedbackType, unknown: FactorGroup): FactorGroup =>
  band === 'none' ? unknown : placeOf(band === 'excellent' || band === 'good');
