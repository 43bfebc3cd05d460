import { DSGrid, DSRoundButton } from 'design-system';
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '~/translations/i18n';

interface Props {
  url: string;
  shouldPlay: boolean;
  onFinish?: () => void;
  accessibilityLabel?: string;
}

function toggleSound(player: VideoPlayer) {
  player.muted = !player.muted;
}

/** A film that fills a page of a story. It begins without sound, as people watch it anywhere. */
export function StoryVideoPage({ url, shouldPlay, onFinish, accessibilityLabel }: Props) {
  const player = useVideoPlayer(url, (created) => {
    created.muted = true;
  });
  const { muted } = useEvent(player, 'mutedChange', { muted: player.muted });
  useEventListener(player, 'playToEnd', () => onFinish?.());

  useEffect(() => {
    if (shouldPlay) player.play();
    else player.pause();
  }, [player, shouldPlay]);

  return (
    <View style={styles.page}>
      <VideoView
        player={player}
        contentFit="cover"
        nativeControls={false}
        accessibilityLabel={accessibilityLabel}
        style={styles.film}
      />
      <View style={styles.sound}>
        <DSRoundButton
          variant="secondary"
          size="xl"
          iconName={muted ? 'SpeakerOff' : 'SpeakerOn'}
          testID="mute-unmute-button"
          accessibilityLabel={t(
            muted
              ? 'design-system.story-video-page.unmute-button.accessibility-label'
              : 'design-system.story-video-page.mute-button.accessibility-label',
          )}
          onPress={() => toggleSound(player)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  film: { height: '100%', width: '100%' },
  page: { flex: 1 },
  sound: { bottom: DSGrid[80], opacity: 0.75, position: 'absolute', right: DSGrid[24] },
});
