import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState, type RefObject } from 'react';

import { moveFilm } from '~/platform/film/move-film';
import { startFilm } from '~/platform/film/start-film';
import { useMessage, useNetworkErrorMessage } from '~/shared/messages/use-message';
import '~/translations/en/story-video';
import { t } from '~/translations/i18n';

import { NOT_FOUND, useStoryVideoContent } from './use-story-video-content';

export interface StoryFilm {
  url: string;
  /** Carousels only set this for the page in view. */
  shouldPlay: boolean;
  onFinish?: () => void;
  /** If true and there is no `onFinish`, the next page opens at the end of the film. */
  shouldPlayNextOnFinish?: boolean;
  /** In seconds. */
  startPosition?: number;
  carouselRef?: RefObject<StoryCarouselHandle | null>;
}

const REPORT_EVERY_S = 0.2;

function setSound(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

/**
 * Plays the film while `shouldPlay` is true. Calls `onStop` if the film stops and the member has to continue
 * it.
 */
export function useStoryFilm(
  { url, shouldPlay, onFinish, shouldPlayNextOnFinish, startPosition = 0, carouselRef }: StoryFilm,
  onStop: () => void,
) {
  const { showToast } = useMessage();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const isMissing = url === NOT_FOUND;
  const areFilmsKnown = useStoryVideoContent().length > 0;
  const player = useVideoPlayer(isMissing ? null : url, (created) => {
    created.muted = true;
    created.timeUpdateEventInterval = REPORT_EVERY_S;
    created.audioMixingMode = 'duckOthers';
  });
  // Runs in an effect, because the film has to be on the page before it can be moved.
  const goToStart = useEffectEvent(() => moveFilm(player, startPosition));
  useEffect(() => goToStart(), [player]);

  const { muted: isMuted } = useEvent(player, 'mutedChange', { muted: player.muted });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const [isFinished, setIsFinished] = useState(false);

  const play = useEffectEvent(() => {
    // The list of films hasn't loaded yet. Once it has, this film starts by itself.
    if (!areFilmsKnown && isMissing) return displayNetworkErrorMessage();
    if (isMissing) {
      showToast(t('story-carousel.video-not-found'), { dismissAfter: 3000 });
      return;
    }
    // A member who turned the sound on wants to hear the next film, too.
    setSound(player, carouselRef?.current?.isCarouselMuted() ?? true);
    startFilm(player, url);
  });
  useEffect(() => {
    if (shouldPlay) play();
    else player.pause();
  }, [player, shouldPlay]);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'error' || !shouldPlay || isMissing) return;
    displayNetworkErrorMessage();
    onStop();
  });
  // If the member returns to a finished film, it may start again.
  useEventListener(player, 'playingChange', ({ isPlaying: hasStarted }) => {
    if (hasStarted) setIsFinished(false);
  });
  useEventListener(player, 'playToEnd', () => {
    setIsFinished(true);
    if (onFinish) onFinish();
    else if (shouldPlayNextOnFinish) {
      moveFilm(player, 0);
      carouselRef?.current?.nextPage();
    } else onStop();
  });

  return {
    player,
    isMuted,
    isPlaying,
    isFinished,
    playFrom(seconds: number) {
      moveFilm(player, seconds);
      setIsFinished(false);
      startFilm(player, url);
    },
    togglePlaying() {
      if (isPlaying) player.pause();
      else startFilm(player, url);
    },
    toggleSound() {
      setSound(player, !isMuted);
      carouselRef?.current?.setIsCarouselMuted(!isMuted);
    },
  };
}
