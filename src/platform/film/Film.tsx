import { VideoView, type VideoPlayer } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  player: VideoPlayer;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a film, which fills its frame. */
export const Film = (props: Props) => (
  // An Android surface of any other type can't be cut to round corners.
  <VideoView contentFit="cover" nativeControls={false} surfaceType="textureView" {...props} />
);
