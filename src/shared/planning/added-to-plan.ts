import type { Plan } from '~/services/planning/types';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

/** Returns the message that a recipe was added to this week's or next week's plan. */
export const addedToPlan = ({ start_date }: Pick<Plan, 'start_date'>) =>
  t('planning.recipe-cta-confirmation.add', {
    week: t(`planning.weeks.${getPlanOffsetByStartDate(start_date) === 1 ? 'next' : 'this'}`),
  });
