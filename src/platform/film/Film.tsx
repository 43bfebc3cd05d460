import { VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { Platform, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  player: VideoPlayer;
  /** Whether the film fills the whole window. If so, it isn't cropped in a wide window. */
  isFullScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a film without controls. */
export function Film({ isFullScreen = false, ...props }: Props) {
  const { width, height } = useWindowDimensions();
  const view = useRef<VideoView>(null);
  // In a browser, the film may have loaded before the player added its listeners. The player would then never
  // report that it can play, so this sends the event again.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const film: HTMLVideoElement | undefined = view.current?.nativeRef.current;
    if (film && film.readyState >= film.HAVE_FUTURE_DATA)
      setTimeout(() => film.dispatchEvent(new Event('canplay')));
  }, [props.player]);

  return (
    <VideoView
      ref={view}
      // Films are in portrait format: in a wide window, "cover" would show only their middle.
      contentFit={isFullScreen && width > height ? 'contain' : 'cover'}
      nativeControls={false}
      // Without this, browsers on an iPhone open their own player over the page.
      playsInline
      // On Android, no other type of surface can have round corners.
      surfaceType="textureView"
      {...props}
    />
  );
}
