import type { ColorRole } from 'design-system/blocks/tokens/colors';
import type { IconName } from 'design-system/blocks/icon/DSIcon';

import { FoodFactItemRank, FoodFactType, type FoodFact } from '~/domain/meal/food-facts';
import type { foodDetails } from '~/translations/en/food-details';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

interface FactBand {
  start: number;
  end: number;
  midpoint: number;
  label: string;
  color: ColorRole;
}

const scaleOf = (...bands: [label: string, color: ColorRole][]): FactBand[] =>
  bands.map(([label, color], index) => ({
    start: 2 * index,
    end: 2 * index + 2,
    midpoint: 2 * index + 1,
    label,
    color,
  }));

const fromBadToExcellent = scaleOf(
  ['Bad', 'scoresBad'],
  ['Poor', 'scoresPoor'],
  ['Average', 'scoresAverage'],
  ['Good', 'scoresGood'],
  ['Excellent', 'scoresExcellent'],
);
const lessIsBetter = scaleOf(
  ['High', 'scoresBad'],
  ['Medium', 'scoresPoor'],
  ['Low', 'scoresGood'],
  ['Very Low', 'scoresExcellent'],
);
const moreIsBetter = scaleOf(
  ['Very Low', 'scoresBad'],
  ['Low', 'scoresPoor'],
  ['Medium', 'scoresGood'],
  ['High', 'scoresExcellent'],
);

interface Description {
  texts: Exclude<keyof (typeof foodDetails)['food-details']['food-facts'], 'subtitles'>;
  icon: IconName;
  /** The scale on which the rank is shown. Missing for facts without a scale. */
  bands?: readonly FactBand[];
}

const { FatQuality, GI, Salt, Sugar, Protein, Fibre, GutBooster } = FoodFactType;

const descriptions: Partial<Record<FoodFactType, Description>> = {
  [FatQuality]: { texts: 'quality-of-fat', icon: 'Fat', bands: fromBadToExcellent },
  [GI]: { texts: 'blood-sugar-response', icon: 'CarbsTick', bands: fromBadToExcellent },
  [Salt]: { texts: 'salt', icon: 'Salt', bands: lessIsBetter },
  [Sugar]: { texts: 'sugar', icon: 'SugarSimple', bands: lessIsBetter },
  [Protein]: { texts: 'protein', icon: 'Protein', bands: moreIsBetter },
  [Fibre]: { texts: 'fibre', icon: 'Fiber', bands: moreIsBetter },
  [GutBooster]: { texts: 'gut-booster', icon: 'GutBooster' },
};

/** Returns the texts and icon for a fact. For the level of processing, they depend on the rank. */
function describe({ type, rank }: FoodFact): Description | undefined {
  if (type !== FoodFactType.ProcessingLevel) return descriptions[type];
  if (rank === BAD) return { texts: 'ultra-processed-food', icon: 'Processed' };
  const isUnprocessed = rank === GOOD || rank === EXCELLENT;
  return { texts: isUnprocessed ? 'unprocessed-food' : 'processed-food', icon: 'Processed' };
}

const { BAD, POOR, AVERAGE, GOOD, EXCELLENT, INVALID } = FoodFactItemRank;

/**
 * Index of each rank on a scale with five bands, and on one with four. On the shorter scale, "Average" and
 * "Good" share a band.
 */
const places: Readonly<Partial<Record<FoodFactItemRank, { ofFive: number; ofFour: number }>>> = {
  [BAD]: { ofFive: 0, ofFour: 0 },
  [POOR]: { ofFive: 1, ofFour: 1 },
  [AVERAGE]: { ofFive: 2, ofFour: 2 },
  [GOOD]: { ofFive: 3, ofFour: 2 },
  [EXCELLENT]: { ofFive: 4, ofFour: 3 },
};

const badgeColors: Readonly<Record<FoodFactItemRank, ColorRole>> = {
  [BAD]: 'scoresBad',
  [POOR]: 'scoresPoor',
  [AVERAGE]: 'scoresAverage',
  [GOOD]: 'scoresGood',
  [EXCELLENT]: 'scoresExcellent',
  [INVALID]: 'surfaceSecondary',
};

const boosterKeys: Readonly<Record<string, TranslationKey>> = {
  fermentation: 'food-details.food-facts.subtitles.fermentation',
  dark_chocolate: 'food-details.food-facts.subtitles.dark-chocolate',
  fruit: 'food-details.food-facts.subtitles.fruit',
  vegetable: 'food-details.food-facts.subtitles.vegetable',
};

export interface FactContent {
  title: string;
  subtitle: string;
  /** Contains tags such as `<bold>`. */
  body: string;
  icon: IconName;
  badgeColor: ColorRole;
  scale?: { bands: readonly FactBand[]; value: number; label: string };
}

/** Returns the texts, icon and scale of a fact, or `undefined` if there are no texts for it. */
export function getFactContent(fact: FoodFact): FactContent | undefined {
  const { type, rank, category } = fact;
  const description = describe(fact);
  if (!description) return undefined;
  const { texts, icon, bands } = description;
  const place = places[rank];
  const band = place && bands?.[bands.length === 5 ? place.ofFive : place.ofFour];
  const boosterKey = type === GutBooster ? boosterKeys[category] : undefined;
  const label = band?.label ?? '';
  return {
    title: t(`food-details.food-facts.${texts}.title`),
    subtitle: boosterKey ? t(boosterKey) : label,
    body: t(`food-details.food-facts.${texts}.body`),
    icon,
    badgeColor: badgeColors[rank],
    scale: bands && { bands, value: band?.midpoint ?? 0, label },
  };
}
