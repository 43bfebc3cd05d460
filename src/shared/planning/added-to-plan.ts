import type { Plan } from '~/services/planning/types';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { getPlanOffsetByStartDate } from '~/utils/weeks';

/** Says which week, as a recipe can go to this one or to the next. */
export const addedToPlan = ({ start_date }: Pick<Plan, 'start_date'>) =>
  t('planning.recipe-cta-confirmation.add', {
    week: t(`planning.weeks.${getPlanOffsetByStartDate(start_date) === 1 ? 'next' : 'this'}`),
  });
