import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import { GOOD_SLEEP_THRESHOLD } from './results-constants';
import { useUserHealthAssessment } from './use-user-health-assessment';

const QUARTER = 15;

/** Rounds to the nearest quarter of an hour. */
export function getSleepTimeHrMin(averageMinutes: number): { hours: number; minutes: number } {
  const rounded = Math.round(averageMinutes / QUARTER) * QUARTER;
  return { hours: Math.floor(rounded / 60), minutes: rounded % 60 };
}

interface Sleep {
  /** Missing if the member hasn't said how long they sleep. */
  goodSleep?: boolean;
  avgSleepLabel: string;
  youToldUsSleepText: string;
}

export function useYouToldUsSleep(): Sleep {
  const average = useUserHealthAssessment().avg_sleep_time_min;
  return describeSleep(average);
}

export function describeSleep(average: number | null): Sleep {
  if (average === null) {
    return {
      avgSleepLabel: t('results-playback.contributing-factors.no-data'),
      youToldUsSleepText: t('results-playback.contributing-factors.sleep.missing.text-you-told-us'),
    };
  }
  const { hours, minutes } = getSleepTimeHrMin(average);
  const goodSleep = hours >= GOOD_SLEEP_THRESHOLD;
  const texts = `results-playback.contributing-factors.sleep.${goodSleep ? 'good' : 'bad'}` as const;
  return minutes === 0
    ? {
        goodSleep,
        avgSleepLabel: t('results-playback.contributing-factors.sleep.hours', { count: hours }),
        youToldUsSleepText: t(`${texts}.text-you-told-us`, { label: hours }),
      }
    : {
        goodSleep,
        avgSleepLabel: t('results-playback.contributing-factors.sleep.hours-min', { count: hours, minutes }),
        youToldUsSleepText: t(`${texts}.text-you-told-us-min`, { hours, minutes }),
      };
}
