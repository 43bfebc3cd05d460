import { VideoView, type VideoPlayer } from 'expo-video';
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  player: VideoPlayer;
  /** Nothing stands beside it. */
  isFullScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a film, which fills its frame. */
export function Film({ isFullScreen = false, ...props }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <VideoView
      // Films are upright: across a computer's window they would show their middle alone.
      contentFit={isFullScreen && width > height ? 'contain' : 'cover'}
      nativeControls={false}
      // An Android surface of any other type can't be cut to round corners.
      surfaceType="textureView"
      {...props}
    />
  );
}
