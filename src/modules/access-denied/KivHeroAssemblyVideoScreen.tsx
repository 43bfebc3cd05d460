import { DSScreen, DSStoryCarousel } from 'design-system';

import { settings } from '~/platform/settings';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { useAppNavigation } from '~/utils/navigation';

export function KivHeroAssemblyVideoScreen() {
  const { goBack } = useAppNavigation();
  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled>
      <DSStoryCarousel
        scrollEnabled={false}
        onPressClose={goBack}
        pages={[
          {
            pageId: 'kiv-hero-assembly',
            colorMode: 'Dark',
            showArrows: false,
            page: <StoryVideoPage url={settings.heroVideoAddress} shouldPlay onFinish={goBack} />,
          },
        ]}
      />
    </DSScreen>
  );
}
