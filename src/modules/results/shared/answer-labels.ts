import type { ScoreFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/results-playback';
import type { TranslationKey } from '~/translations/types';

// Labels for the member's answers, which are shown beside each factor. The functions return translation keys.
// Most return `undefined` for an answer that the app doesn't know.

type Label = TranslationKey | undefined;
type Answer = string | null;

const NO_DATA = 'results-playback.contributing-factors.no-data';
const SOME_IMPACT = 'results-playback.contributing-factors.some-impact';
const DIAGNOSED = 'results-playback.contributing-factors.diagnosed';

const labelOf =
  (labels: Partial<Record<string, TranslationKey>>, unanswered: TranslationKey) =>
  (answer: Answer): Label =>
    answer === null ? unanswered : labels[answer];

/**
 * Returns a function that finds the label for a list of answers. A single answer has its own label, and
 * several answers share one.
 */
const labelOfList =
  (
    labels: Partial<Record<string, TranslationKey>>,
    { none, several }: { none: TranslationKey; several: TranslationKey },
  ) =>
  (answers: readonly string[]): Label => {
    const [answer, ...others] = answers;
    if (answer === undefined) return none;
    return others.length > 0 ? several : labels[answer];
  };

export const getActivityLevelsLabel = labelOf(
  {
    OPTIMAL: 'results-playback.contributing-factors.activity-level.optimal.title',
    MODERATE: 'results-playback.contributing-factors.activity-level.moderate.title',
    LOW: 'results-playback.contributing-factors.activity-level.low.title',
  },
  NO_DATA,
);

export const getStressLevelLabel = labelOf(
  {
    HIGH: 'results-playback.contributing-factors.stress-level.high.title',
    MODERATE: 'results-playback.contributing-factors.stress-level.moderate.title',
    LOW: 'results-playback.contributing-factors.stress-level.low.title',
  },
  NO_DATA,
);

export const getSmokingStatusLabel = labelOf(
  {
    CURRENT: 'results-playback.contributing-factors.smoking-status.currently.title',
    FORMER: 'results-playback.contributing-factors.smoking-status.not-currently.title',
    NEVER: 'results-playback.contributing-factors.smoking-status.never.title',
  },
  NO_DATA,
);

export const getMenopauseLabel = labelOf(
  {
    PRE: 'results-playback.contributing-factors.menopause-status.pre',
    POST: 'results-playback.contributing-factors.menopause-status.post',
    PERI: 'results-playback.contributing-factors.menopause-status.peri',
    DONT_KNOW: 'results-playback.contributing-factors.menopause-status.dont-know',
    PREFER_NOT_TO_SAY: 'results-playback.contributing-factors.menopause-status.prefer-not-to-say',
  },
  NO_DATA,
);

export const getDiabetesLabel = labelOf(
  {
    TYPE1: 'results-playback.contributing-factors.diabetes.type-1',
    TYPE2: 'results-playback.contributing-factors.diabetes.type-2',
    GESTATIONAL: 'results-playback.contributing-factors.diabetes.gestational',
    NONE: 'results-playback.contributing-factors.diabetes.none',
    DONT_KNOW: 'results-playback.contributing-factors.diabetes.dont-know',
    PRE_DIABETES: 'results-playback.contributing-factors.diabetes.pre-diabetes',
    OTHER: NO_DATA,
  },
  NO_DATA,
);

export const getBloodPressureLabel = labelOf(
  {
    NORMAL: 'results-playback.contributing-factors.blood-pressure.normal',
    HIGH: 'results-playback.contributing-factors.blood-pressure.high',
  },
  NO_DATA,
);

export const getAntibioticsLabel = labelOf(
  {
    YES: 'results-playback.contributing-factors.antibiotics.yes',
    NO: 'results-playback.contributing-factors.antibiotics.no',
    DONT_KNOW: NO_DATA,
  },
  NO_DATA,
);

export const getDeliveryLabel = labelOf(
  {
    CAESAREAN: 'results-playback.contributing-factors.delivery-method.caesarean.title',
    VAGINALLY: 'results-playback.contributing-factors.delivery-method.vaginally.title',
    DONT_KNOW: SOME_IMPACT,
  },
  SOME_IMPACT,
);

export const getFeedingMethodLabel = labelOf(
  {
    BREAST: 'results-playback.contributing-factors.feeding-method.breastmilk.title',
    FORMULA: 'results-playback.contributing-factors.feeding-method.formula.title',
    MIXED: 'results-playback.contributing-factors.feeding-method.mixed.title',
    DONT_KNOW: SOME_IMPACT,
  },
  SOME_IMPACT,
);

export const getLivingAreaLabel = labelOf(
  {
    URBAN: 'results-playback.contributing-factors.where-you-live.urban.title',
    SUBURBS: 'results-playback.contributing-factors.where-you-live.suburbs.title',
    RURAL: 'results-playback.contributing-factors.where-you-live.rural.title',
  },
  SOME_IMPACT,
);

const petLabelOf = labelOf(
  {
    CURRENT: 'results-playback.contributing-factors.pet-owner.current.title',
    FORMER: 'results-playback.contributing-factors.pet-owner.former.title',
    NEVER: 'results-playback.contributing-factors.pet-owner.never.title',
  },
  SOME_IMPACT,
);
export const getPetOwnerLabel = (answer: Answer): TranslationKey => petLabelOf(answer) ?? SOME_IMPACT;

export function getSexAtBirthLabel(sex?: string | null): TranslationKey {
  if (sex === 'M') return 'results-playback.contributing-factors.genders.male';
  if (sex === 'F') return 'results-playback.contributing-factors.genders.female';
  return SOME_IMPACT;
}

export const getCholesterolMedicationLabel = labelOfList(
  {
    STATINS: 'results-playback.contributing-factors.medication.cholesterol.statins',
    FIBRATES: 'results-playback.contributing-factors.medication.cholesterol.fibrates',
    OTHER: 'results-playback.contributing-factors.medication.cholesterol.other',
  },
  { none: NO_DATA, several: 'results-playback.contributing-factors.medication.cholesterol.other' },
);

export const getCardioVascularDiseaseLabel = labelOfList(
  {
    HEART_ATTACK: 'results-playback.contributing-factors.cardiovascular-disease.heart-attack',
    STROKE: 'results-playback.contributing-factors.cardiovascular-disease.stroke',
    PERIPHERAL_VASCULAR_DISEASE:
      'results-playback.contributing-factors.cardiovascular-disease.peripheral-vascular-disease',
    CORONARY_HEART_DISEASE:
      'results-playback.contributing-factors.cardiovascular-disease.coronary-heart-disease',
    ANGINA: 'results-playback.contributing-factors.cardiovascular-disease.angina',
    HEART_MURMUR: 'results-playback.contributing-factors.cardiovascular-disease.heart-murmur',
    ATRIAL_FIBRILLATION: 'results-playback.contributing-factors.cardiovascular-disease.atrial-fibrillation',
    CONGESTIVE_HEART_FAILURE:
      'results-playback.contributing-factors.cardiovascular-disease.congestive-heart-failure',
    CONGENITAL_HEART_DISEASE:
      'results-playback.contributing-factors.cardiovascular-disease.congenital-heart-disease',
    DEEP_VEIN_THROMBOSIS: 'results-playback.contributing-factors.cardiovascular-disease.deep-vein-thrombosis',
    VARICOSE_VEINS: 'results-playback.contributing-factors.cardiovascular-disease.varicose-veins',
    PULMONARY_EMBOLISM: 'results-playback.contributing-factors.cardiovascular-disease.pulmonary-embolism',
    DONT_KNOW: DIAGNOSED,
    OTHER: DIAGNOSED,
  },
  {
    none: 'results-playback.contributing-factors.cardiovascular-disease.none',
    several: 'results-playback.contributing-factors.cardiovascular-disease.multiple',
  },
);

export const getEthnicityLabel = labelOfList(
  {
    AMERICAN_INDIAN_OR_ALASKA_NATIVE:
      'results-playback.contributing-factors.ethnicity.american-indian-or-alaska-native',
    ASIAN: 'results-playback.contributing-factors.ethnicity.asian',
    ASIAN_OR_ASIAN_BRITISH: 'results-playback.contributing-factors.ethnicity.asian-or-asian-british',
    BLACK_OR_AFRICAN_AMERICAN: 'results-playback.contributing-factors.ethnicity.black-or-african-american',
    BLACK_OR_BLACK_BRITISH: 'results-playback.contributing-factors.ethnicity.black-or-black-british',
    MIDDLE_EASTERN: 'results-playback.contributing-factors.ethnicity.middle-eastern',
    NATIVE_HAWAIIAN_OR_OTHER_PACIFIC_ISLANDER:
      'results-playback.contributing-factors.ethnicity.native-hawaiian-or-other-pacific-islander',
    WHITE: 'results-playback.contributing-factors.ethnicity.white',
    PREFER_NOT_TO_SAY: 'results-playback.contributing-factors.ethnicity.prefer-not-to-say',
    OTHER: 'results-playback.contributing-factors.ethnicity.other',
  },
  {
    none: 'results-playback.contributing-factors.ethnicity.some-impact',
    several: 'results-playback.contributing-factors.ethnicity.some-impact',
  },
);

/**
 * The keys contain the server's spelling mistakes, for example `IRRITABLE_BOWER_SYNDROME`. Don't correct
 * them.
 */
export const getGutConditionsLabel = labelOfList(
  {
    ABDOMINAL_BLOATING_AND_DISTENSION:
      'results-playback.contributing-factors.gut-conditions.abdominal-bloating-and-distension',
    ACID_REFLUX: 'results-playback.contributing-factors.gut-conditions.acid-reflux',
    CELIAC_DISEASE: 'results-playback.contributing-factors.gut-conditions.celiac-disease',
    CHRONIC_CONSTIPATION: 'results-playback.contributing-factors.gut-conditions.chronic-constipation',
    CHRONIC_DIARRHEA: 'results-playback.contributing-factors.gut-conditions.chronic-diarrhea',
    CHRONIC_LIVER_DISEASE_OR_CIRRHOSIS:
      'results-playback.contributing-factors.gut-conditions.chronic-liver-disease-or-chirrhosis',
    CHRONS_DISEASE: 'results-playback.contributing-factors.gut-conditions.chrons-disease',
    DIVERTICULITIS_OR_DIVERTICULOSIS:
      'results-playback.contributing-factors.gut-conditions.diverticulitis-or-diverticulosis',
    FOOD_INTOLERANCE: 'results-playback.contributing-factors.gut-conditions.food-intolerance',
    GASTRIC_DUODENAL_ULCER: 'results-playback.contributing-factors.gut-conditions.gastric-duodenal-ulcer',
    IRRITABLE_BOWER_SYNDROME: 'results-playback.contributing-factors.gut-conditions.irritable-bowel-syndrome',
    ULCERATIVE_COLITIS: 'results-playback.contributing-factors.gut-conditions.ulcerative-colitis',
    OTHER: 'results-playback.contributing-factors.gut-conditions.other',
    PREFER_NOT_TO_SAY: 'results-playback.contributing-factors.gut-conditions.prefer-not-to-say',
  },
  {
    none: 'results-playback.contributing-factors.gut-conditions.some-impact',
    several: 'results-playback.contributing-factors.gut-conditions.some-impact',
  },
);

export function getDietQualityLabel(band: ScoreFeedbackType): TranslationKey {
  return band === 'none' ? NO_DATA : `results-playback.contributing-factors.diet-quality.${band}`;
}

/** Without a score, the label says that the results are still to come. */
export function getMicrobiomeHealthLabel(band: ScoreFeedbackType): TranslationKey {
  return band === 'none'
    ? 'results-playback.contributing-factors.pending-results'
    : `results-playback.contributing-factors.gut-microbiome-health.${band}`;
}
