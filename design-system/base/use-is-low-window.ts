import { useWindowDimensions } from 'react-native';

import { useFontScale } from './font-scale';

const LOW = 700;

/**
 * Whether little text fits on the screen, because the phone is small or the font is large. If so, leave out
 * space and pictures.
 */
export const useIsLowWindow = () => useWindowDimensions().height / useFontScale() < LOW;
