import { useIsFocused } from '@react-navigation/native';
import { DSGrid } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { CoveredEdges } from 'design-system/blocks/stories/story-page-context';
import type { VideoPlayer } from 'expo-video';
import { use, useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useKeepAwake } from '~/platform/keep-awake/use-keep-awake';
import '~/translations/en/design-system';
import { t } from '~/translations/i18n';

import { FilmProgress } from './FilmProgress';
import { NamedFilm } from './NamedFilm';
import { useStoryFilm, type StoryFilm } from './use-story-film';
import { VideoButton } from './VideoButton';

type Interaction = 'play' | 'pause' | 'mute' | 'unmute';

interface Props extends StoryFilm {
  subtitleUrl?: string;
  onInteractionTrack?: (interaction: Interaction) => void;
  videoPlayerRef?: Ref<VideoPlayer>;
  accessibilityLabel?: string;
}

const HIDE_AFTER_MS = 2000;

/**
 * A film that fills a page of a story. Starts without sound, unless the member has turned it on in this
 * story.
 */
export function StoryVideoPage({
  subtitleUrl,
  onInteractionTrack,
  videoPlayerRef,
  accessibilityLabel,
  ...wanted
}: Props) {
  const [areControlsShown, setAreControlsShown] = useState(false);
  const film = useStoryFilm(wanted, () => setAreControlsShown(true));
  const { player, isPlaying, isMuted, isFinished } = film;
  useImperativeHandle(videoPlayerRef, () => player, [player]);
  useKeepAwake(useIsFocused());
  const covered = use(CoveredEdges);
  const [hasSubtitles, setHasSubtitles] = useState(true);

  const areControlsPassing = areControlsShown && isPlaying && !isFinished;
  useEffect(() => {
    if (!areControlsPassing) return undefined;
    const timer = setTimeout(() => setAreControlsShown(false), HIDE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [areControlsPassing]);

  const playFrom = (seconds: number) => {
    film.playFrom(seconds);
    setAreControlsShown(false);
  };
  const togglePlaying = () => {
    onInteractionTrack?.(isPlaying ? 'pause' : 'play');
    film.togglePlaying();
  };
  const toggleSound = () => {
    onInteractionTrack?.(isMuted ? 'unmute' : 'mute');
    film.toggleSound();
  };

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
            iconName={isMuted ? 'SpeakerOff' : 'SpeakerOn'}
            testID="mute-unmute-button"
            accessibilityLabel={t(
              isMuted
                ? 'design-system.story-video-page.unmute-button.accessibility-label'
                : 'design-system.story-video-page.mute-button.accessibility-label',
            )}
            onPress={toggleSound}
          />
        </View>
        <FilmProgress
          player={player}
          startPosition={wanted.startPosition ?? 0}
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
