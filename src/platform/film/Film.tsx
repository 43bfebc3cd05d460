import { VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { Platform, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  player: VideoPlayer;
  /** Nothing stands beside it. */
  isFullScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a film, which fills its frame. */
export function Film({ isFullScreen = false, ...props }: Props) {
  const { width, height } = useWindowDimensions();
  const view = useRef<VideoView>(null);
  // A browser may have loaded the film before the player listens, which then never tells that it can play.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const film: HTMLVideoElement | undefined = view.current?.nativeRef.current;
    if (film && film.readyState >= film.HAVE_FUTURE_DATA)
      setTimeout(() => film.dispatchEvent(new Event('canplay')));
  }, [props.player]);

  return (
    <VideoView
      ref={view}
      // Films are upright: across a computer's window they would show their middle alone.
      contentFit={isFullScreen && width > height ? 'contain' : 'cover'}
      nativeControls={false}
      // An iPhone's browser else opens its own player over the page.
      playsInline
      // An Android surface of any other type can't be cut to round corners.
      surfaceType="textureView"
      {...props}
    />
  );
}
