import { useWindowDimensions } from 'react-native';

import { useFontScale } from '../../base/font-scale';

const LEAST = 100;
const ROOM_FOR_THE_REST = 460;

/** For a picture as wide as its page: on a low window, or with large letters, it gives way to what is to be read. */
export function usePictureLimit() {
  const { height } = useWindowDimensions();
  return { maxHeight: Math.max(LEAST, height - ROOM_FOR_THE_REST * useFontScale()) };
}
