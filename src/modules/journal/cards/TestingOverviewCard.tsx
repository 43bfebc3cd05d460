import stickyModuleCardApp from 'assets/images/tasks/testing-overview-card/app.png';
import stickyModuleCardBinoculars from 'assets/images/tasks/testing-overview-card/binoculars.png';
import stickyModuleCardBoxes from 'assets/images/tasks/testing-overview-card/boxes.png';
import stickyModuleCardMagnifyingGlass from 'assets/images/tasks/testing-overview-card/magnifying-glass.png';
import stickyModuleCardTestDay from 'assets/images/tasks/testing-overview-card/test-day.png';
import { DSColorPalette, DSColors, DSText } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Cohort } from '~/domain/test-programme/study';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import {
  selectFirstName,
  selectHasNightingGaleBloodTest,
  selectPrimaryStudy,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

import { StickyModuleCard } from './StickyModuleCard';
import type { TestingOverview } from './testing-overview';

const looks = {
  setup: { image: stickyModuleCardBinoculars, backgroundColor: DSColorPalette.decorative.lime[500] },
  'prepare-for-test-day': {
    image: stickyModuleCardBoxes,
    backgroundColor: DSColorPalette.core.lightNeutral[400],
  },
  'test-day': { image: stickyModuleCardTestDay, backgroundColor: DSColors.primaryBrandDefault },
  'typical-diet': { image: stickyModuleCardApp, backgroundColor: DSColors.tealDecorative },
  'blood-sugar-experiments': {
    image: stickyModuleCardMagnifyingGlass,
    backgroundColor: DSColorPalette.decorative.lime[500],
  },
} as const;

const RESEARCH_BLOOD_TEST_ARTICLE = '1000022';

/** Describes the current phase of the tests. A press opens an article or a video about it. */
export function TestingOverviewCard({ phase, url }: TestingOverview) {
  const navigation = useAppNavigation();
  const firstName = useAppSelector(selectFirstName);
  const hasResearchBloodTest = useAppSelector(selectHasNightingGaleBloodTest);
  const hasSensor = useAppSelector((state) => selectPrimaryStudy(state)?.cohort !== Cohort.NS);

  function open() {
    const isOnVideo = phase === 'prepare-for-test-day' || phase === 'test-day';
    const isOnResearch = phase === 'prepare-for-test-day' && hasResearchBloodTest;
    if (!isOnVideo || isOnResearch) {
      analyticsService.track({ type: 'sticky_module_tapped', style: `testing_overview_${phase}` });
    }
    if (isOnResearch) void openKivArticle(RESEARCH_BLOOD_TEST_ARTICLE).catch(() => undefined);
    else if (isOnVideo && hasSensor) {
      navigation.navigate(phase === 'test-day' ? 'TestDayVideo' : 'SetupDayVideo', { url });
    } else void openUrlInAppBrowser(url);
  }

  return (
    <StickyModuleCard
      {...looks[phase]}
      primaryText={t(`testing-overview-card.${phase}.title`, { firstName })}
      secondaryText={
        <TaggedText
          text={`testing-overview-card.${phase}.subtitle`}
          elements={{ bold: <DSText typography="p3Regular" /> }}
        />
      }
      onTap={open}
    />
  );
}
