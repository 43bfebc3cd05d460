import { t } from '~/translations/i18n';
import '~/translations/en/companion';

const getTimeOfDay = () => {
  const hour = new Date().getHours();
  if (hour < 12) return 'morning';
  return hour < 17 ? 'afternoon' : 'evening';
};

export const getDayScoreTitle = (name: string) => t(`companion.day-score.${getTimeOfDay()}.title`, { name });

const bandOf = (mealCount: number, score: number) => {
  if (mealCount === 0) return 'no-meals';
  if (score < 25) return 'bad';
  if (score < 50) return 'poor';
  return score < 75 ? 'good' : 'great';
};

/** Returns a comment on the day, or `undefined` if the meals or their score aren't known. */
export const getDayScoreBody = (mealCount: number | undefined, roundedScore: number | undefined) =>
  mealCount === undefined || (mealCount > 0 && roundedScore === undefined)
    ? undefined
    : t(`companion.day-score.${getTimeOfDay()}.body-${bandOf(mealCount, roundedScore ?? 0)}`);
