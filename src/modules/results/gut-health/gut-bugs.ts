import type { GutBacterium } from '~/services/user-test-results/types';
import '~/translations/en/results-playback';
import type { TranslationKey } from '~/translations/types';

export type BacteriaType = 'good' | 'bad';

export const countBugsPresent = (bugs: readonly GutBacterium[]): number =>
  bugs.filter(({ discovered }) => discovered).length;

/**
 * Counts the bacteria that have improved since the previous test: good ones that increased, or bad ones that
 * decreased.
 */
export function countFavourableChanges(
  type: BacteriaType,
  bugs: readonly GutBacterium[],
  previousBugs: readonly GutBacterium[],
): number {
  const before = new Map(previousBugs.map(({ sgb_name, abundance_raw }) => [sgb_name, abundance_raw]));
  return bugs.filter(({ sgb_name, abundance_raw }) => {
    const change = abundance_raw - (before.get(sgb_name) ?? abundance_raw);
    return type === 'good' ? change > 0 : change < 0;
  }).length;
}

/** Differences between a test and the one before it. */
export interface BugChange {
  /** Difference in the number of bacteria found. Positive if there are more now. */
  count: number;
  favourable: number;
}

export const compareBugs = (
  type: BacteriaType,
  bugs: readonly GutBacterium[],
  previousBugs: readonly GutBacterium[] | undefined,
): BugChange | undefined =>
  previousBugs && {
    count: countBugsPresent(bugs) - countBugsPresent(previousBugs),
    favourable: countFavourableChanges(type, bugs, previousBugs),
  };

/** Returns the text that sums up the “good” or the “bad” bacteria. */
export function getBugCopyText(type: BacteriaType, change: BugChange | undefined): TranslationKey {
  const texts = 'results-playback.microbiome-report.bacteria-insights';
  if (!change) return `${texts}.first-test.${type}-bacteria-intro`;
  const hasBetterNumber = type === 'good' ? change.count > 0 : change.count < 0;
  const hasBetterAmounts = change.favourable > 0;
  if (hasBetterNumber && hasBetterAmounts) return `${texts}.retest.${type}-bacteria.improvement`;
  if (hasBetterNumber) return `${texts}.retest.${type}-bacteria.diversity-improvement`;
  if (hasBetterAmounts) return `${texts}.retest.${type}-bacteria.abundance-improvement`;
  return `${texts}.retest.no-improvement`;
}
