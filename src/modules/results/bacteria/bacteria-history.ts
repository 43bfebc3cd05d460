import type { GutBacterium, TestingHistory } from '~/services/user-test-results/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { roundToDecimalPlaces } from '~/utils/quantities';

/** The amount of a bacterium in one test. */
export interface AbundanceAtEpoch extends Pick<
  GutBacterium,
  'abundance_raw' | 'abundance_normalised' | 'discovered'
> {
  /** Date of the test. */
  date: string;
}

/**
 * A bacterium with its amounts from all tests that report it. Its names come from the first of these tests.
 */
export interface BacteriaDisplayItem {
  sgb_name: string;
  friendlyName: string;
  scientificName: string;
  newlyDiscovered: boolean;
  /** The oldest test first; never empty. */
  history: AbundanceAtEpoch[];
}

/**
 * Groups the results of all tests by bacterium. Keeps the order in which the bacteria were first reported.
 */
export function transformResultsForBacteriaDisplay({ test_results }: TestingHistory) {
  const follow = (list: 'good_gut_bugs' | 'bad_gut_bugs'): BacteriaDisplayItem[] => {
    const items = new Map<string, BacteriaDisplayItem>();
    for (const { tested_at: date, results } of test_results) {
      for (const bug of results.microbiome?.[list] ?? []) {
        const { sgb_name, abundance_raw, abundance_normalised, discovered } = bug;
        const point = { date, abundance_raw, abundance_normalised, discovered };
        const known = items.get(sgb_name);
        if (known) known.history.push(point);
        else {
          items.set(sgb_name, {
            sgb_name,
            friendlyName: bug.friendly_name,
            scientificName: bug.chosen_name,
            newlyDiscovered: bug.newly_discovered,
            history: [point],
          });
        }
      }
    }
    return [...items.values()];
  };
  return { good: follow('good_gut_bugs'), bad: follow('bad_gut_bugs') };
}

/**
 * Returns the amount with two significant digits and at most three decimal places. For example, 0.125 gives
 * "0.13%".
 */
export function displayAbundance({ abundance_raw, discovered }: AbundanceAtEpoch): string {
  const percent = roundToDecimalPlaces(Number(abundance_raw.toPrecision(2)), 3);
  if (percent === 0 && discovered) {
    return t('results-playback.microbiome-report.bacteria-insights.your-bacteria.trace');
  }
  return `${percent}%`;
}
