import '~/translations/en/results-playback';
import type { TranslationKey } from '~/translations/types';

import {
  LARGE_FACTOR,
  LARGEST_FACTOR,
  MEDIUM_FACTOR,
  SMALL_FACTOR,
  SMALLEST_FACTOR,
} from './results-constants';

/** The results that are explained by factors. "microbiome" stands for gut health. */
export type PlaybackModule = 'bloodSugar' | 'bloodFat' | 'microbiome';

const circles = {
  largest: LARGEST_FACTOR,
  large: LARGE_FACTOR,
  medium: MEDIUM_FACTOR,
  small: SMALL_FACTOR,
  smallest: SMALLEST_FACTOR,
};
export type Impact = keyof typeof circles;

/** How much each factor affects a result. Factors that aren't listed have the smallest impact. */
const impacts: Record<PlaybackModule, Partial<Record<string, Impact>>> = {
  bloodSugar: {
    'family-history-diabetes': 'largest',
    diabetes: 'largest',
    'diet-quality': 'largest',
    genetics: 'large',
    'pre-diabetes': 'medium',
    bmi: 'medium',
    sleep: 'medium',
    'activity-level': 'medium',
    'stress-level': 'medium',
    'smoking-status': 'medium',
    'blood-pressure': 'small',
    'familial-hypercholesterolemia-or-hyperlipidemia': 'small',
    'cardiovascular-disease': 'small',
  },
  bloodFat: {
    'diet-quality': 'largest',
    medication: 'large',
    genetics: 'medium',
    bmi: 'medium',
    'smoking-status': 'medium',
    'sex-at-birth': 'small',
    ethnicity: 'small',
    'family-history-heart': 'small',
    'menopause-status': 'small',
    diabetes: 'small',
    'activity-level': 'small',
    'blood-pressure': 'small',
    'familial-hypercholesterolemia-or-hyperlipidemia': 'small',
    'cardiovascular-disease': 'small',
  },
  microbiome: {
    'diet-quality': 'largest',
    antibiotics: 'medium',
    'where-you-live': 'medium',
    sleep: 'small',
    'gut-microbiome-health': 'small',
    'activity-level': 'small',
    'stress-level': 'small',
    'smoking-status': 'small',
    'eating-window': 'small',
  },
};

export const getImpact = (playbackModule: PlaybackModule, factor: string): Impact =>
  impacts[playbackModule][factor] ?? 'smallest';

/** Returns the diameter of the circle that shows the impact. */
export const getFactorScale = (impact: Impact): number => circles[impact];

/** Returns the label of an impact. There are only three labels for the five sizes. */
export function getImpactLabel(impact: Impact): TranslationKey {
  if (impact === 'largest' || impact === 'large') return 'results-playback.impact.large';
  return impact === 'medium' ? 'results-playback.impact.medium' : 'results-playback.impact.small';
}
