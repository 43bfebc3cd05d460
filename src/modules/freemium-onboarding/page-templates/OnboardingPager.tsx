import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { PagerScreen } from '~/shared/onboarding/PagerScreen';

import { ConsentTemplate } from '../consent/ConsentTemplate';
import { createOnboardingScreenTappedEvent } from '../onboarding-events';
import { CharacterTemplate } from './CharacterTemplate';
import { ImageTemplate } from './ImageTemplate';
import type { PageDescription } from './page-description';
import { QuizTemplate } from './QuizTemplate';
import type { PageIndex } from './use-page-index';

interface Props {
  pages: readonly PageDescription[];
  pageIndex: PageIndex;
  /** Called when the member goes back from the first page. */
  onLeave: () => void;
}

/** Shows one page at a time. `pageIndex` selects it. */
export function OnboardingPager({ pages, pageIndex, onLeave }: Props) {
  const { currentIndex, goBack, goToPageAfter } = pageIndex;
  const goToPreviousPage = () => {
    const { pageName, buttonText } = pages[currentIndex]!;
    freemiumAnalyticsService.track(
      createOnboardingScreenTappedEvent({ pageName, tapLocation: 'back_button', ctaTitle: buttonText }),
    );
    if (currentIndex === 0) onLeave();
    else goBack();
  };
  return (
    <PagerScreen
      pageKeys={pages.map(({ pageName }) => pageName)}
      currentIndex={currentIndex}
      renderPage={(index) => renderPage(pages[index]!, () => goToPageAfter(index))}
      handlePreviousPage={goToPreviousPage}
    />
  );
}

function renderPage(page: PageDescription, goToNextPage: () => void) {
  const onPress = () => (page.onPress ? page.onPress(goToNextPage) : goToNextPage());
  switch (page.template) {
    case 'CHARACTER_TEMPLATE':
      return <CharacterTemplate {...page} onPress={onPress} onPressSecondaryButton={goToNextPage} />;
    case 'IMAGE_TEMPLATE':
      return <ImageTemplate {...page} onPress={onPress} />;
    case 'QUIZ_TEMPLATE':
      return <QuizTemplate {...page} onPressCTA={onPress} />;
    case 'CONSENT_TEMPLATE':
      return <ConsentTemplate {...page} onPress={onPress} />;
  }
}
