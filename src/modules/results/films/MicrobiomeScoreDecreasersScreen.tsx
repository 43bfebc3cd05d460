import { DSScreen, DSStoryCarousel } from 'design-system';

import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { useStoryVideoContentForKey } from '~/shared/story-video/use-story-video-content';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

/** Plays a film for members whose gut score hasn't improved since the test before. */
export function MicrobiomeScoreDecreasersScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'MicrobiomeScoreDecreasers'>();
  const { streamingUrl, subtitlesUrl } = useStoryVideoContentForKey(
    StoryVideoTitleKey.MicrobiomeRetestDisappointedByResults,
  );
  const leave = () => {
    if (params?.entryPoint === 'first-time-viewing') navigation.popTo('YourGutHealth');
    else navigation.goBack();
  };
  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled>
      <DSStoryCarousel
        onPressClose={leave}
        pages={[
          {
            pageId: 'video',
            colorMode: 'Dark',
            showArrows: false,
            page: (
              <StoryVideoPage url={streamingUrl} subtitleUrl={subtitlesUrl} shouldPlay onFinish={leave} />
            ),
          },
        ]}
      />
    </DSScreen>
  );
}
