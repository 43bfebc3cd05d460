import { useIsFocused } from '@react-navigation/native';
import { DSGrid } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { CoveredEdges } from 'design-system/blocks/stories/story-page-context';
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import {
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type Ref,
  type RefObject,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { startFilm } from '~/platform/film/start-film';
import { useKeepAwake } from '~/platform/keep-awake/use-keep-awake';
import { useMessage, useNetworkErrorMessage } from '~/shared/messages/use-message';
import '~/translations/en/design-system';
import '~/translations/en/story-video';
import { t } from '~/translations/i18n';

import { FilmProgress } from './FilmProgress';
import { NamedFilm } from './NamedFilm';
import { NOT_FOUND } from './use-story-video-content';
import { VideoButton } from './VideoButton';

type Interaction = 'play' | 'pause' | 'mute' | 'unmute';

interface Props {
  url: string;
  subtitleUrl?: string;
  /** Carousels ask it of the page in view alone. */
  shouldPlay: boolean;
  onFinish?: () => void;
  /** Without `onFinish`: turns to the next page at the end. */
  shouldPlayNextOnFinish?: boolean;
  /** In seconds. */
  startPosition?: number;
  carouselRef?: RefObject<StoryCarouselHandle | null>;
  onInteractionTrack?: (interaction: Interaction) => void;
  videoPlayerRef?: Ref<VideoPlayer>;
  accessibilityLabel?: string;
}

const HIDE_AFTER_MS = 2000;
const REPORT_EVERY_S = 0.2;

function setSound(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

function moveTo(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

/** A film that fills a page of a story. It begins without sound, as people watch it anywhere. */
export function StoryVideoPage({
  url,
  subtitleUrl,
  shouldPlay,
  onFinish,
  shouldPlayNextOnFinish = false,
  startPosition = 0,
  carouselRef,
  onInteractionTrack,
  videoPlayerRef,
  accessibilityLabel,
}: Props) {
  const { showToast } = useMessage();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  const isMissing = url === NOT_FOUND;
  const player = useVideoPlayer(isMissing ? null : url, (created) => {
    created.muted = true;
    created.timeUpdateEventInterval = REPORT_EVERY_S;
    created.audioMixingMode = 'duckOthers';
  });
  useImperativeHandle(videoPlayerRef, () => player, [player]);
  // The film has to be on the page by then.
  const goToStart = useEffectEvent(() => moveTo(player, startPosition));
  useEffect(() => goToStart(), [player]);
  useKeepAwake(useIsFocused());

  const covered = use(CoveredEdges);
  const { muted } = useEvent(player, 'mutedChange', { muted: player.muted });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const [isFinished, setIsFinished] = useState(false);
  const [hasSubtitles, setHasSubtitles] = useState(true);
  const [areControlsShown, setAreControlsShown] = useState(false);

  const play = useEffectEvent(() => {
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

  const areControlsPassing = areControlsShown && isPlaying && !isFinished;
  useEffect(() => {
    if (!areControlsPassing) return undefined;
    const timer = setTimeout(() => setAreControlsShown(false), HIDE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [areControlsPassing]);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'error' || !shouldPlay || isMissing) return;
    displayNetworkErrorMessage();
    setAreControlsShown(true);
  });
  // Coming back to a film at its end may begin it anew.
  useEventListener(player, 'playingChange', ({ isPlaying: hasStarted }) => {
    if (hasStarted) setIsFinished(false);
  });
  useEventListener(player, 'playToEnd', () => {
    setIsFinished(true);
    if (onFinish) onFinish();
    else if (shouldPlayNextOnFinish) {
      moveTo(player, 0);
      carouselRef?.current?.nextPage();
    } else setAreControlsShown(true);
  });

  function playFrom(seconds: number) {
    moveTo(player, seconds);
    setIsFinished(false);
    setAreControlsShown(false);
    player.play();
  }

  function togglePlaying() {
    onInteractionTrack?.(isPlaying ? 'pause' : 'play');
    if (isPlaying) player.pause();
    else startFilm(player, url);
  }

  function toggleSound() {
    onInteractionTrack?.(muted ? 'unmute' : 'mute');
    setSound(player, !muted);
    carouselRef?.current?.setIsCarouselMuted(!muted);
  }

  return (
    <View style={styles.page}>
      <NamedFilm player={player} name={accessibilityLabel} />
      <Touchable
        testID="video-player"
        accessibilityRole="button"
        accessibilityLabel={t('design-system.story-video-page.controls')}
        onPress={() => setAreControlsShown(true)}
        style={[styles.over, areControlsShown && styles.dimmed]}
      />
      {areControlsShown ? (
        <View style={styles.middle}>
          {isFinished ? (
            <VideoButton
              iconName="Swap"
              testID="replay-video-button"
              accessibilityLabel={t('design-system.story-video-page.replay')}
              onPress={() => playFrom(0)}
            />
          ) : (
            <VideoButton
              iconName={isPlaying ? 'Pause' : 'Play'}
              testID="play-pause-button"
              accessibilityLabel={t(
                isPlaying ? 'design-system.story-video-page.pause' : 'design-system.story-video-page.play',
              )}
              onPress={togglePlaying}
            />
          )}
        </View>
      ) : null}
      <View style={[styles.foot, { bottom: Math.max(DSGrid[56], covered.bottom) }]}>
        <View style={styles.options}>
          {subtitleUrl ? (
            <VideoButton
              iconName={hasSubtitles ? 'SubtitlesOn' : 'SubtitlesOff'}
              testID="subtitles-button"
              accessibilityLabel={t(
                hasSubtitles
                  ? 'design-system.story-video-page.subtitles-off-button.accessibility-label'
                  : 'design-system.story-video-page.subtitles-on-button.accessibility-label',
              )}
              onPress={() => setHasSubtitles(!hasSubtitles)}
            />
          ) : null}
          <VideoButton
            iconName={muted ? 'SpeakerOff' : 'SpeakerOn'}
            testID="mute-unmute-button"
            accessibilityLabel={t(
              muted
                ? 'design-system.story-video-page.unmute-button.accessibility-label'
                : 'design-system.story-video-page.mute-button.accessibility-label',
            )}
            onPress={toggleSound}
          />
        </View>
        <FilmProgress
          player={player}
          startPosition={startPosition}
          subtitleUrl={hasSubtitles ? subtitleUrl : undefined}
          onMoved={playFrom}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#000', flex: 1 },
  over: StyleSheet.absoluteFill,
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  foot: {
    gap: DSGrid[16],
    left: 0,
    paddingHorizontal: DSGrid[24],
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
  },
  options: { alignItems: 'flex-end', gap: DSGrid[8], pointerEvents: 'box-none' },
});
