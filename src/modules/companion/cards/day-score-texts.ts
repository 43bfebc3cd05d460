import { t } from '~/translations/i18n';

const getTimeOfDay = (hour: number) => {
  if (hour < 12) return 'morning';
  return hour < 17 ? 'afternoon' : 'evening';
};

export const getDayScoreTitle = (name: string, hour: number) =>
  t(`companion.day-score.${getTimeOfDay(hour)}.title`, { name });

const bandOf = (mealCount: number, score: number) => {
  if (mealCount === 0) return 'no-meals';
  if (score < 25) return 'bad';
  if (score < 50) return 'poor';
  return score < 75 ? 'good' : 'great';
};

export const getDayScoreBody = (mealCount: number, roundedScore: number, hour: number) =>
  t(`companion.day-score.${getTimeOfDay(hour)}.body-${bandOf(mealCount, roundedScore)}`);
