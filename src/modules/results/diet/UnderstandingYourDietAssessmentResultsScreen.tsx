import dietFeedbackPlayback07 from 'assets/images/results-playback/diet-feedback-playback-07.png';
import { DSScreen } from 'design-system';
import { useRef, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetFFQDietScoreQuery } from '~/services/monolith/diet-assessment';
import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

import { useDietAssessmentScore } from '../shared/use-diet-assessment-score';
import {
  VerticalStoryCarousel,
  type StoryPageEntry,
  type VerticalStoryHandle,
} from '../stories/VerticalStoryCarousel';
import { DietScorePage } from './DietScorePage';
import { FinalPage } from './FinalPage';
import { IntroPage } from './IntroPage';
import { useFavouritesHint } from './use-favourites-hint';
import { VerticalStoryInformationPage } from './VerticalStoryInformationPage';
import { YourMealsPage } from './YourMealsPage';

const INTRO = 'intro-page';
const YOUR_MEALS = 'your-meals-page';

/** A story about the member's diet score, and the meals that they logged before their results. */
export const UnderstandingYourDietAssessmentResultsScreen = () => (
  <LoadedScreen
    query={useGetFFQDietScoreQuery()}
    failure={{ title: t('results-playback.profile-page.error') }}
  >
    {() => <Story />}
  </LoadedScreen>
);

function Story() {
  const carousel = useRef<VerticalStoryHandle>(null);
  const [pageId, setPageId] = useState(INTRO);
  const score = useDietAssessmentScore();
  const hasNoScorePage = score === undefined || getRoundedScore(score) === -1;
  useFavouritesHint(pageId === YOUR_MEALS);

  // Created once, so that turning a page doesn't re-render all pages.
  const [pages] = useState<StoryPageEntry[]>(() => [
    {
      pageId: INTRO,
      colorMode: 'Light',
      page: <IntroPage onContinue={() => carousel.current?.nextPage()} />,
    },
    { pageId: 'diet-score-page', colorMode: 'Light', showArrows: true, page: <DietScorePage /> },
    {
      pageId: 'page-three',
      colorMode: 'Light',
      showArrows: true,
      page: (
        <VerticalStoryInformationPage
          image={dietFeedbackPlayback07}
          introText={t('results-playback.da-playback.page-seven.intro')}
          titleText={t('results-playback.da-playback.page-seven.title')}
          bodyText={t('results-playback.da-playback.page-seven.body')}
        />
      ),
    },
    { pageId: YOUR_MEALS, colorMode: 'Light', showArrows: true, page: <YourMealsPage /> },
    { pageId: 'final-page', colorMode: 'Light', page: <FinalPage /> },
  ]);

  const followPage = ({ pageId: page = '' }: StoryPageEntry) => {
    setPageId(page);
    analyticsService.track({
      type: 'results_playback_carousel_screen_viewed',
      playback_module: 'dietAssessment',
      page,
    });
  };
  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled backgroundColor="surfaceSecondary">
      <VerticalStoryCarousel
        ref={carousel}
        pages={pages}
        hidePageIds={hasNoScorePage ? ['diet-score-page'] : []}
        // Members leave the first page with its button, not by swiping.
        scrollEnabled={pageId !== INTRO}
        onPageChanged={followPage}
      />
    </DSScreen>
  );
}
