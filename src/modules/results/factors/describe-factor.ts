import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import type { HealthAssessment } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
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
import {
  FACTORS,
  factorSections,
  medicationPhrases,
  nameAll,
  nameOf,
  say,
  type FactorTexts,
} from './factor-words';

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

export interface FactorBody {
  /** Sections without a text are left out. */
  texts: FactorTexts;
  /** Where the member can change what they told, or tell it. */
  edit?: { screen: 'EditSleepInfo' | 'EditExerciseInfo'; editMode: 'add' | 'edit' };
}

/** What a factor has to do with a result, and with this member. */
export function describeFactor(factor: string, result: PlaybackModule, facts: MemberFacts): FactorBody {
  const { edit, ...texts } = pages[result][factor]?.(facts) ?? {};
  return { texts, edit };
}

type Page = FactorTexts & Pick<FactorBody, 'edit'>;
type Pages = Partial<Record<string, (facts: MemberFacts) => Page | undefined>>;
type BloodResult = 'blood-sugar' | 'blood-fat';
type Result = BloodResult | 'gut-health';

const [, told, science, means, canDo] = factorSections;

const ofEachResult = (result: Result): Pages => ({
  age: ({ age }) => ({
    ...(age >= 0 && { 'you-told-us': t(`${FACTORS}.age.text-you-told-us`, { age }) }),
    ...(result === 'gut-health'
      ? say(`age.${result}`, science, canDo)
      : say(`age.${result}`, science, means)),
  }),
  sleep({ assessment }) {
    const { goodSleep, youToldUsSleepText } = describeSleep(assessment.avg_sleep_time_min);
    const sleep = goodSleep === undefined ? 'missing' : goodSleep ? 'good' : 'bad';
    return {
      'you-told-us': youToldUsSleepText,
      ...(result === 'gut-health'
        ? say(`sleep.${sleep}.${result}`, science, canDo)
        : say(`sleep.${sleep}.${result}`, science, means, canDo)),
      edit: { screen: 'EditSleepInfo', editMode: sleep === 'missing' ? 'add' : 'edit' },
    };
  },
  'diet-quality'({ dietScore }) {
    const band = calculateFeedbackType(dietScore);
    if (band === 'none') return say(`diet-quality.no-data.${result}`, science, canDo);
    const feedback = inSentence(t(`${FACTORS}.diet-quality.${band}`), result);
    return {
      'your-results-show': t(`${FACTORS}.diet-quality.text-your-results-show`, {
        score: getRoundedScore(dietScore),
        feedback,
      }),
      ...say(`diet-quality.${halfOf[band]}.${result}`, means, canDo),
    };
  },
  bmi: () => say(`bmi.${result}`, science, means, canDo),
  'activity-level'({ assessment }) {
    const level = nameOf(assessment.activity_level, { OPTIMAL: 'optimal', MODERATE: 'moderate', LOW: 'low' });
    const screen = 'EditExerciseInfo';
    if (level) {
      return {
        ...say(`activity-level.${level}`, told),
        ...say(`activity-level.${level}.${result}`, science, means, canDo),
        edit: { screen, editMode: 'edit' },
      };
    }
    return {
      ...say('activity-level.missing', told),
      ...(result === 'gut-health'
        ? say(`activity-level.missing.${result}`, science, canDo)
        : say(`activity-level.missing.${result}`, science, means, canDo)),
      edit: { screen, editMode: 'add' },
    };
  },
  'stress-level'({ assessment }) {
    const level = nameOf(assessment.stress_level, { LOW: 'low', MODERATE: 'moderate', HIGH: 'high' });
    const answer = level && say(`stress-level.${level}`, told);
    if (level === 'low') {
      return { ...answer, ...say(`stress-level.${level}.${result}`, science, means) };
    }
    const place = `stress-level.${level ?? 'missing'}` as const;
    return {
      ...answer,
      ...(result === 'gut-health'
        ? say(`${place}.${result}`, science, canDo)
        : say(`${place}.${result}`, science, means, canDo)),
    };
  },
  'smoking-status'({ assessment }) {
    const status = nameOf(assessment.smoking_status, {
      NEVER: 'never',
      FORMER: 'not-currently',
      CURRENT: 'currently',
    });
    return {
      ...(status && say(`smoking-status.${status}`, told)),
      ...say(`smoking-status.${status ?? 'missing'}.${result}`, science, means),
    };
  },
});

const ofBlood = (result: BloodResult): Pages => ({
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
    const place = `gut-microbiome-health.${halfOf[band]}` as const;
    const feedback = inSentence(t(`${FACTORS}.gut-microbiome-health.${band}`), result);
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
  diabetes: (facts) => describeDiabetes(facts, result),
  'pre-diabetes': (facts) => describeDiabetes(facts, result),
});

const pages: Record<PlaybackModule, Pages> = {
  bloodSugar: {
    ...ofEachResult('blood-sugar'),
    ...ofBlood('blood-sugar'),
    'family-history-diabetes': () => ({
      ...say('family-history-diabetes', told),
      ...say('family-history-diabetes.blood-sugar', science, canDo),
    }),
  },
  bloodFat: {
    ...ofEachResult('blood-fat'),
    ...ofBlood('blood-fat'),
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
  },
  microbiome: {
    ...ofEachResult('gut-health'),
    antibiotics({ assessment }) {
      const answer = nameOf(assessment.antibiotics, { NO: 'not-taken', YES: 'taken-recently' });
      return {
        ...(answer && say(`antibiotics.${answer}`, told)),
        ...say('antibiotics', science, means, canDo),
      };
    },
    'delivery-method'({ assessment }) {
      const method = nameOf(assessment.delivery_method, { VAGINALLY: 'vaginally', CAESAREAN: 'caesarean' });
      return {
        ...(method && say(`delivery-method.${method}`, told)),
        ...say('delivery-method', science, means),
      };
    },
    'feeding-method'({ assessment }) {
      const method = nameOf(assessment.feeding_method, {
        FORMULA: 'formula',
        BREAST: 'breastmilk',
        MIXED: 'mixed',
      });
      return {
        ...(method && say(`feeding-method.${method}`, told)),
        ...say('feeding-method', science, means),
      };
    },
    'gut-conditions'({ assessment }) {
      const gutConditions = nameAll(assessment.gut_conditions, getGutConditionsLabel);
      return {
        ...(gutConditions && {
          'you-told-us': t(`${FACTORS}.gut-conditions.you-told-us`, { gutConditions }),
        }),
        ...say('gut-conditions', science, means, canDo),
      };
    },
    'people-interact': () => say('people-interact', science, means),
    'pet-owner'({ assessment }) {
      const status = nameOf(assessment.dog_or_cat_owner_status, {
        CURRENT: 'current',
        FORMER: 'former',
        NEVER: 'never',
      });
      return {
        ...(status && say(`pet-owner.${status}`, told)),
        ...say('pet-owner', science),
        ...(status === 'current' && say(`pet-owner.${status}`, means)),
      };
    },
    'where-you-live'({ assessment }) {
      const area = nameOf(assessment.living_area, { URBAN: 'urban', SUBURBS: 'suburbs', RURAL: 'rural' });
      return {
        ...(area && say(`where-you-live.${area}`, told)),
        ...say('where-you-live', science, means),
        // In the countryside nature is all around.
        ...(area !== 'rural' && say('where-you-live', canDo)),
      };
    },
  },
};

const halfOf = { excellent: 'better', good: 'better', poor: 'worse', bad: 'worse' } as const;

const ethnicityScience: Partial<Record<string, 1 | 2 | 3>> = {
  BLACK_OR_AFRICAN_AMERICAN: 1,
  BLACK_OR_BLACK_BRITISH: 1,
  WHITE: 2,
  ASIAN: 3,
  ASIAN_OR_ASIAN_BRITISH: 3,
};

/** The word for a score goes into the middle of a sentence. */
const inSentence = (word: string, result: Result) => (result === 'blood-fat' ? word.toLowerCase() : word);

function describeDiabetes({ assessment }: MemberFacts, result: BloodResult): Page | undefined {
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
}
