import { useWindowDimensions } from 'react-native';

import { useFontScale } from '../../base/font-scale';

const LEAST = 100;
const ROOM_FOR_THE_REST = 460;

/**
 * Returns a `maxHeight` for a picture that is as wide as its screen. It is lower on low screens or with a
 * large font, to leave more room for the texts.
 */
export function usePictureLimit() {
  const { height } = useWindowDimensions();
  return { maxHeight: Math.max(LEAST, height - ROOM_FOR_THE_REST * useFontScale()) };
}
