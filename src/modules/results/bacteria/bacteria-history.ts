import type { GutBacterium, TestingHistory } from '~/services/user-test-results/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { roundToDecimalPlaces } from '~/utils/quantities';

/** A bacterium at one test. */
export interface AbundanceAtEpoch extends Pick<
  GutBacterium,
  'abundance_raw' | 'abundance_normalised' | 'discovered'
> {
  /** Of the test. */
  date: string;
}

/** A bacterium through all tests that report it. Its names are those of the first of them. */
export interface BacteriaDisplayItem {
  sgb_name: string;
  friendlyName: string;
  scientificName: string;
  newlyDiscovered: boolean;
  /** The oldest test first; never empty. */
  history: AbundanceAtEpoch[];
}

/** Follows each bacterium from test to test, in the order in which they were first reported. */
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

/** To two digits, and no finer than a thousandth of a percent. */
export function displayAbundance({ abundance_raw, discovered }: AbundanceAtEpoch): string {
  const percent = roundToDecimalPlaces(Number(abundance_raw.toPrecision(2)), 3);
  if (percent === 0 && discovered) {
    return t('results-playback.microbiome-report.bacteria-insights.your-bacteria.trace');
  }
  return `${percent}%`;
}
