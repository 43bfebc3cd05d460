import retestScanImage from 'assets/images/tasks/retest/microbiome/scan-icon.png';
import { DSColors } from 'design-system';

import { isGutRetest } from '~/domain/test-programme/retests';
import { useGetUnviewedTestingCycleUUIDs } from '~/shared/results/use-seen-results';
import { useMicrobiomeRetestScanBoxCard } from '~/shared/test-programme/timeline/use-microbiome-retest-scan-box-card';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { StickyModuleCard } from './StickyModuleCard';

const look = { image: retestScanImage, backgroundColor: DSColors.primaryBrandPressed };

/** Asks the member to scan their retest kit. */
export function MicrobiomeScanBoxCard() {
  const navigation = useAppNavigation();
  const retest = useMicrobiomeRetestScanBoxCard();
  if (!retest) return null;
  const subtitle = isGutRetest(retest) ? 'subtitle' : 'subtitle-only-research-blood';
  return (
    <StickyModuleCard
      {...look}
      primaryText={t('microbiome-retest.sticky-module.title')}
      secondaryText={t(`microbiome-retest.sticky-module.${subtitle}`)}
      onTap={() => navigation.push('RetestScanBox')}
    />
  );
}

/** A link to new retest results. Disappears once the member has viewed them. */
export function ViewMicrobiomeRetestResults() {
  const navigation = useAppNavigation();
  if (useGetUnviewedTestingCycleUUIDs().length === 0) return null;
  return (
    <StickyModuleCard
      {...look}
      primaryText={t('microbiome-retest.results.ready-sticky-module.title')}
      secondaryText={t('microbiome-retest.results.ready-sticky-module.subtitle')}
      onTap={() => navigation.push('UnderstandingYourMicrobiomeRetestResults', { entryPoint: 'journal' })}
    />
  );
}
