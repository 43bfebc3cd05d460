import { useIsFocused } from '@react-navigation/native';
import { DSScreen, DSStoryCarousel } from 'design-system';
import type { StoryCarouselHandle, StoryPage } from 'design-system/blocks/stories/DSStoryCarousel';
import type { VideoPlayer } from 'expo-video';
import { useRef, useState } from 'react';

import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { useAppNavigation } from '~/utils/navigation';

import { trackFullScreenVideoViewed, trackVideoInteraction } from './video-events';

interface Video {
  id: string;
  title: string;
  streamingUrl: string;
}

interface Props<Item extends Video> {
  videos: readonly Item[];
  componentName: string;
  /** Index of the first video to play, from 0. */
  initialIndex?: number;
  /** Where this video starts, in seconds. */
  initialVideoPosition?: number;
  /** Returns the text at the bottom of a video, and what a press on it does. */
  describeFoot: (video: Item) => { text: string; score?: number; onPress: () => void };
}

/** Plays the videos of a component, one per page. */
export function CompanionFullScreenVideoCarousel<Item extends Video>({
  videos,
  componentName,
  initialIndex = 0,
  initialVideoPosition = 0,
  describeFoot,
}: Props<Item>) {
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  // The home tab's data may no longer contain the videos. Goes back then, because an empty carousel can't be
  // closed.
  useCallWhenInView(videos.length === 0, goBack);
  const carousel = useRef<StoryCarouselHandle>(null);
  const players = useRef<(VideoPlayer | null)[]>([]);
  const [current, setCurrent] = useState(initialIndex);
  // True once the member has turned a page. From then on, all videos start at the beginning.
  const [hasTurned, setHasTurned] = useState(false);

  const readPlayback = (index: number) => {
    const player = players.current[index];
    const position = index === initialIndex ? initialVideoPosition : player?.currentTime || 0;
    return { length: player?.duration || 0, position };
  };
  const trackInteraction = (tap_location: string) => {
    const video = videos[current];
    if (!video) return;
    const shown = { video, rank: current, componentName };
    trackVideoInteraction(shown, readPlayback(current), { view_location: 'full-screen', tap_location });
  };
  const showPage = ({ pageId }: StoryPage) => {
    const index = videos.findIndex(({ id }) => id === pageId);
    const video = videos[index];
    if (!video) return;
    if (index !== current) {
      trackInteraction(index > current ? 'next_video' : 'previous_video');
      setHasTurned(true);
    }
    trackFullScreenVideoViewed({ video, rank: index, componentName }, readPlayback(index));
    setCurrent(index);
  };

  return (
    <DSScreen disableInsets horizontalPadding={false} scrollDisabled>
      <DSStoryCarousel
        ref={carousel}
        initialIndex={initialIndex}
        optimizeNumberOfItemsToRender
        onPageChanged={showPage}
        onPressClose={() => {
          trackInteraction('exit_full_screen');
          goBack();
        }}
        pages={videos.map((video, index): StoryPage => {
          const foot = describeFoot(video);
          return {
            pageId: video.id,
            colorMode: 'Dark',
            showArrows: true,
            bottomActions: {
              ...foot,
              onPress: () => {
                trackInteraction('full_screen_CTA');
                foot.onPress();
              },
            },
            page: (
              <StoryVideoPage
                url={video.streamingUrl}
                accessibilityLabel={video.title}
                shouldPlay={isFocused && index === current}
                shouldPlayNextOnFinish
                startPosition={index === initialIndex && !hasTurned ? initialVideoPosition : 0}
                carouselRef={carousel}
                videoPlayerRef={(player) => {
                  players.current[index] = player;
                }}
                onInteractionTrack={trackInteraction}
              />
            ),
          };
        })}
      />
    </DSScreen>
  );
}
