import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import { getGutConditionsLabel } from '../shared/answer-labels';
import { canDo, FACTORS, means, nameAll, nameOf, say, science, told, type Pages } from './factor-words';

/** Pages for factors that affect only gut health. */
export const gutFactorPages: Pages = {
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
      // Members in the countryside don't need the advice to spend time in nature.
      ...(area !== 'rural' && say('where-you-live', canDo)),
    };
  },
};
