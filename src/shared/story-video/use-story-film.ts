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
  /** Carousels ask it of the page in view alone. */
  shouldPlay: boolean;
  onFinish?: () => void;
  /** Without `onFinish`: turns to the next page at the end. */
  shouldPlayNextOnFinish?: boolean;
  /** In seconds. */
  startPosition?: number;
  carouselRef?: RefObject<StoryCarouselHandle | null>;
}

const REPORT_EVERY_S = 0.2;

function setSound(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

/** Plays the film while its page is in view. `onStop` hears when it stops by itself: then the member has to go on. */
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
  // The film has to be on the page by then.
  const goToStart = useEffectEvent(() => moveFilm(player, startPosition));
  useEffect(() => goToStart(), [player]);

  const { muted: isMuted } = useEvent(player, 'mutedChange', { muted: player.muted });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const [isFinished, setIsFinished] = useState(false);

  const play = useEffectEvent(() => {
    // Once the films are known, this one begins by itself.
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
  // Coming back to a film at its end may begin it anew.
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
