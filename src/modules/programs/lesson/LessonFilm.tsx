import { useIsFocused } from '@react-navigation/native';
import { DSGrid } from 'design-system';
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ProgramLearnContent } from '~/domain/programs/program-levels';
import { startFilm } from '~/platform/film/start-film';
import { useKeepAwake } from '~/platform/keep-awake/use-keep-awake';
import type { createWatchedValue } from '~/platform/watched-value/watched-value';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { NamedFilm } from '~/shared/story-video/NamedFilm';
import { Subtitles } from '~/shared/story-video/Subtitles';

interface Props {
  film: Extract<ProgramLearnContent, { type: 'VIDEO' }>;
  /** Whether the page is in view. */
  isActive: boolean;
  isMuted: boolean;
  hasSubtitles: boolean;
  /** Receives the share of the video that has played, from 0 to 1. */
  share: ReturnType<typeof createWatchedValue<number>>;
  onFinished: () => void;
}

function setSound(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

function startAnew(player: VideoPlayer, address: string | null) {
  player.currentTime = 0;
  startFilm(player, address);
}

/** A lesson page with a video. */
export function LessonFilm({ film, isActive, isMuted, hasSubtitles, share, onFinished }: Props) {
  const { streamingUrl = null, subtitlesUrl } = film;
  const insets = useSafeAreaInsets();
  const [position, setPosition] = useState(0);
  const isPlaying = useIsFocused() && isActive;
  const player = useVideoPlayer(streamingUrl, (created) => {
    created.timeUpdateEventInterval = 0.2;
    created.audioMixingMode = 'duckOthers';
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  useKeepAwake(isPlaying);
  useEffect(() => setSound(player, isMuted), [player, isMuted]);
  useEffect(() => {
    if (!isPlaying) return player.pause();
    // Resets the segment in the progress bar, which may still show the progress of the previous video.
    share.set(0);
    startAnew(player, streamingUrl);
  }, [player, isPlaying, streamingUrl, share]);

  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    setPosition(currentTime);
    if (isActive) share.set(Math.min(1, currentTime / (player.duration || 1)));
  });
  useEventListener(player, 'playToEnd', () => {
    if (isActive) onFinished();
  });

  return (
    <View style={styles.page}>
      <NamedFilm player={player} />
      {status === 'error' ? (
        <View style={styles.failure}>
          <LoadFailureLine onTryAgain={() => startFilm(player, streamingUrl)} />
        </View>
      ) : null}
      {hasSubtitles && subtitlesUrl ? (
        <View style={[styles.subtitles, { bottom: DSGrid[24] + insets.bottom }]}>
          <Subtitles url={subtitlesUrl} position={position} />
        </View>
      ) : null}
    </View>
  );
}

const BESIDE_BUTTONS = DSGrid[72];

const styles = StyleSheet.create({
  page: { backgroundColor: '#000', flex: 1 },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'box-none' },
  subtitles: { left: BESIDE_BUTTONS, pointerEvents: 'none', position: 'absolute', right: BESIDE_BUTTONS },
});
