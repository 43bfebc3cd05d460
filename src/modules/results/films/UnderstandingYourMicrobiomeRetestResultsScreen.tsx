import { DSButton, DSGrid, DSScreen, DSStoryCarousel, DSText } from 'design-system';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { resetTo } from '~/shared/deep-links/open-screens';
import { useGetUnviewedTestingCycleUUIDs } from '~/shared/results/use-seen-results';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { useStoryVideoContentForKey } from '~/shared/story-video/use-story-video-content';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const FIRST = 'video-1';
const SECOND = 'video-2';

/** Plays two films that explain the results of a gut retest. */
export function UnderstandingYourMicrobiomeRetestResultsScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'UnderstandingYourMicrobiomeRetestResults'>();
  const dispatch = useAppDispatch();
  const unviewedCycles = useGetUnviewedTestingCycleUUIDs();
  const firstFilm = useStoryVideoContentForKey(StoryVideoTitleKey.UnderstandingYourResults1);
  const secondFilm = useStoryVideoContentForKey(StoryVideoTitleKey.UnderstandingYourResults2);
  const story = useRef<StoryCarouselHandle>(null);
  const [currentPage, setCurrentPage] = useState(FIRST);
  const [isSkipModalOpen, setIsSkipModalOpen] = useState(false);
  const askToSkip = () => setIsSkipModalOpen(true);

  const finish = () => {
    for (const value of unviewedCycles) {
      const event_type = ParticipantEventKey.RetestTestingCycleViewed;
      void dispatch(submitParticipantEvent({ event_type, value, source: params?.entryPoint }));
    }
    resetTo([{ name: 'HomeTabs', params: { screen: 'HomeScreen' } }, { name: 'YourGutHealth' }]);
  };

  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled>
      <View style={styles.ground}>
        <DSStoryCarousel
          ref={story}
          onPressClose={askToSkip}
          onPageChanged={({ pageId = FIRST }) => setCurrentPage(pageId)}
          pages={[
            {
              pageId: FIRST,
              colorMode: 'Dark',
              showArrows: true,
              overridePreviousPage: navigation.goBack,
              page: (
                <StoryVideoPage
                  url={firstFilm.streamingUrl}
                  subtitleUrl={firstFilm.subtitlesUrl}
                  shouldPlay={currentPage === FIRST}
                  onFinish={() => story.current?.nextPage()}
                  carouselRef={story}
                />
              ),
            },
            {
              pageId: SECOND,
              colorMode: 'Dark',
              showArrows: true,
              overrideNextPage: askToSkip,
              page: (
                <StoryVideoPage
                  url={secondFilm.streamingUrl}
                  subtitleUrl={secondFilm.subtitlesUrl}
                  shouldPlay={currentPage === SECOND}
                  onFinish={finish}
                  carouselRef={story}
                />
              ),
            },
          ]}
        />
      </View>
      <BottomModal isOpen={isSkipModalOpen} setIsOpen={setIsSkipModalOpen}>
        <View style={styles.question}>
          <DSText typography="p2Regular" textAlign="center">
            {t(
              `microbiome-retest.results.skip-video-modal.body-${currentPage === FIRST ? 'plural' : 'single'}`,
            )}
          </DSText>
          <DSButton
            variant="primary"
            size="m"
            text={t('microbiome-retest.results.skip-video-modal.cta')}
            accessibilityLabel={t('microbiome-retest.results.skip-video-modal.accessibility-label')}
            onPress={() => {
              setIsSkipModalOpen(false);
              finish();
            }}
          />
        </View>
      </BottomModal>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: 'black', flex: 1, paddingVertical: DSGrid[48] },
  question: { gap: DSGrid[24] },
});
