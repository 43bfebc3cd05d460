import { memo } from 'react';

import type { GutBacterium } from '~/services/user-test-results/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { BacteriaBarChart } from './BacteriaBarChart';
import { BacteriaInsights } from './BacteriaInsights';
import { compareBugs, countBugsPresent, getBugCopyText, type BacteriaType } from './gut-bugs';
import { InsightsCard } from './InsightsCard';

interface Props {
  bacteriaType: BacteriaType;
  selectedTestingCycleGutBugs: readonly GutBacterium[];
  /** Missing for the first test. */
  previousTestingCycleGutBugs?: readonly GutBacterium[];
  hasMultipleResults: boolean;
  /** Default: opens the list of bacteria. */
  onPress?: () => void;
}

/** A card about the “good” or the “bad” bacteria that a test has found. */
export const GutBugs = memo(function GutBugs({
  bacteriaType,
  selectedTestingCycleGutBugs,
  previousTestingCycleGutBugs,
  hasMultipleResults,
  onPress,
}: Props) {
  const navigation = useAppNavigation();
  const change = compareBugs(bacteriaType, selectedTestingCycleGutBugs, previousTestingCycleGutBugs);
  return (
    <InsightsCard
      title={t(`results-playback.microbiome-report.bacteria-insights.${bacteriaType}-bacteria.title`)}
      body={t(getBugCopyText(bacteriaType, change))}
      insight={`${bacteriaType}-bacteria-insights`}
      onPress={onPress ?? (() => navigation.push('YourBacteria', { entryPoint: bacteriaType }))}
    >
      <BacteriaBarChart bacteriaType={bacteriaType} gutBugs={selectedTestingCycleGutBugs} />
      <BacteriaInsights
        bacteriaType={bacteriaType}
        countOfBugsPresent={countBugsPresent(selectedTestingCycleGutBugs)}
        change={change}
        hasMultipleResults={hasMultipleResults}
      />
    </InsightsCard>
  );
});
